import { Text, View } from 'react-native';
import { LedraServiceTypeIds } from '@/contract/credit';
import { iconNames } from '@/contract/names/iconNames';
import { texts } from '@/credit/loanCenter/texts';
import { isCreditDeactivated, isCreditNotEnabled, REVOLVING_LINES_STATE } from '@/credit/rules/creditStates';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import type { CardPartProps } from './CardHeader';
import { LineTitle } from './LineTitle';

const { NOT_ENABLED, ENABLED_ACTIVATED } = REVOLVING_LINES_STATE;

/** The lower part of a credit line's card. It shows how much is left, and what a press on the card does. */
export const CardFooter = ({
  serviceTypeId = LedraServiceTypeIds.SERVICE_TYPE_VUDARUR,
  status = NOT_ENABLED,
  creditConfig,
}: CardPartProps) => {
  const styles = useStyles();
  const { footer, button, color, accentColor, type, availableLimit = 0, maxLimit = 0 } = creditConfig;

  const left = () => {
    if (isCreditNotEnabled(status)) {
      return (
        <LineTitle
          serviceTypeId={serviceTypeId}
          creditConfig={creditConfig}
          label={type}
          size={14}
          style={styles.text}
        />
      );
    }
    if (status !== ENABLED_ACTIVATED) return <Text style={styles.text}>{footer?.label}</Text>;
    const share = maxLimit > 0 ? Math.min(availableLimit / maxLimit, 1) : 0;
    return (
      <View style={styles.left}>
        <View style={styles.row}>
          <DisplayAmount amount={availableLimit} intStyle={styles.amount} centStyle={styles.centavos} />
          <Text style={styles.text}>{texts.AVAILABLE.toLowerCase()}</Text>
        </View>
        <View style={[styles.bar, { backgroundColor: accentColor }]}>
          <View style={[styles.filled, { width: `${share * 100}%`, backgroundColor: color }]} />
        </View>
      </View>
    );
  };
  return (
    <View style={styles.footer}>
      {left()}
      {!isCreditDeactivated(status) && (
        <View style={[styles.button, { backgroundColor: color }]}>
          <Text style={styles.buttonText}>{button?.label}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={12} color={styles.buttonText.color} />
        </View>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  footer: { ...Containers.rowBetweenCenter, gap: 12, padding: 14 },
  left: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  text: { ...Typography.regularText, ...TextSize.note, flexShrink: 1, color: theme.textLow },
  amount: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  centavos: { fontSize: 14 },
  bar: { height: 9, overflow: 'hidden', borderRadius: 5 },
  filled: { height: 9, borderRadius: 5 },
  button: {
    ...Containers.rowCenterCenter,
    flexShrink: 0,
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  buttonText: { ...Typography.boldText, ...TextSize.row, color: theme.colorBGTextHigh },
}));
