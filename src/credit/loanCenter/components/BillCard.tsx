import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { DisplayBillDetails, type PressedBill } from '@/credit/components/bills/DisplayBillDetails';
import { handleBillNavigation } from '@/credit/components/handleBillNavigation';
import type { ShownBill } from '@/credit/loanCenter/rules/myBills';
import { IconLabel } from '@/ui/components/IconLabel';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface BillCardProps {
  data: ShownBill;
  screenName: string;
  showCardShadow?: boolean;
}

/** A card for a bill, with its due date at the top. */
export const BillCard = ({ data, screenName, showCardShadow = false }: BillCardProps) => {
  const styles = useStyles();
  const { isOverDue, isProcessing, header, icon, due_date } = data;
  const day = isProcessing ? '' : formatDate(due_date, dateFormats.MMMMDD);
  const open = ({ type, billId }: PressedBill) => {
    const button_name = isOverDue ? ButtonNames.PAY_CREDIT_BILLS_NOW : ButtonNames.VIEW_CREDIT_BILLS;
    click_button({ parameters: { current_screen_name: screenName, credit_info_id: billId ?? '', button_name } });
    handleBillNavigation({ type, selectedBill: data, screenName });
  };
  return (
    <View style={[styles.card, isOverDue && styles.overdue, showCardShadow && styles.raised]}>
      <IconLabel
        source={icon?.iconName}
        color={icon?.color || header.color}
        size={12}
        label={`${header.title} ${day}`}
        textStyle={styles.day}
        containerStyle={[styles.band, isOverDue && styles.overdueBand]}
      />
      <DisplayBillDetails
        isLastBill
        bill={data}
        isOverDue={isOverDue}
        isProcessing={isProcessing}
        onViewSummary={open}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    marginBottom: 8,
    marginHorizontal: 14,
    overflow: 'hidden',
    backgroundColor: theme.surface,
  },
  overdue: { borderColor: theme.negativeText, backgroundColor: theme.negativeBG },
  raised: { elevation: 2 },
  band: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: theme.highlight },
  overdueBand: { backgroundColor: theme.negativeBG },
  day: { flexShrink: 1, ...TextSize.row },
}));
