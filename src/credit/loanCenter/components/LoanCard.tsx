import { click_button } from '@/analytics/events/popups';
import {
  type CreditLineLook,
  type CreditLineState,
  getCreditStyleConfig,
  isCreditDeactivated,
  isCreditNotAvailable,
  isCreditNotEnabled,
  REVOLVING_LINES_STATE_CONFIG,
} from '@/credit/rules/creditStates';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { cardEdge } from '@/ui/styles/cardEdge';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { CardFooter } from './CardFooter';
import { CardHeader } from './CardHeader';

interface LoanCardProps {
  /** One of `LedraServiceTypeIds`. */
  serviceTypeId: string;
  status: CreditLineState;
  creditInfo?: { availableLimit?: number; maxLimit?: number };
  screenName?: string;
  onPress?: () => void;
}

/** The card of a credit line. It shows how much is left, or how to get the line. */
export const LoanCard = ({ serviceTypeId, status, creditInfo, screenName = '', onPress }: LoanCardProps) => {
  const styles = useStyles();
  const look = getCreditStyleConfig(serviceTypeId, useTheme());
  if (isCreditNotAvailable(status) || !look) return null;
  const creditConfig: CreditLineLook = {
    ...REVOLVING_LINES_STATE_CONFIG[status]?.[serviceTypeId],
    ...look,
    ...creditInfo,
  };
  const { header, button, type } = creditConfig;
  const open = () => {
    if (button?.eventName) {
      click_button({ parameters: { current_screen_name: screenName, button_name: button.eventName } });
    }
    onPress?.();
  };
  return (
    <TouchableOpacity
      style={styles.card}
      activeOpacity={0.8}
      accessibilityRole="button"
      disabled={isCreditDeactivated(status)}
      onPress={open}
      {...getID(`loan-card-${serviceTypeId}`)}
    >
      <CardHeader
        serviceTypeId={serviceTypeId}
        status={status}
        creditConfig={creditConfig}
        label={(isCreditNotEnabled(status) && header?.label) || type}
      />
      <CardFooter serviceTypeId={serviceTypeId} status={status} creditConfig={creditConfig} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), overflow: 'hidden', marginBottom: 8, backgroundColor: theme.surface },
}));
