import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { texts } from '@/checkout/credit/texts';
import { renderProcessingFeeLabel } from '@/checkout/rules/payment/paymentSummary';
import { computeTotalProcessingFee } from '@/checkout/rules/payment/processingFees';
import type { Numeric } from '@/contract/records/values';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PayLaterBillingProps {
  customStyle?: StyleProp<ViewStyle>;
  /** The amount that was paid with credit. */
  usedCredit?: Numeric;
  payLaterDueDate?: string;
  /** Percent or pesos, as `interestType` says. */
  processingFee?: number;
  interestType?: string;
  payLaterDescription?: string;
}

/** The cost of a purchase on store credit, and the date for paying it back. */
export const PayLaterBilling = ({
  customStyle,
  usedCredit = 0,
  payLaterDueDate = '',
  processingFee = 0,
  interestType = '',
  payLaterDescription = '',
}: PayLaterBillingProps) => {
  const styles = useStyles();
  const { creditServiceProcessingFee, totalAmountDue } = computeTotalProcessingFee({
    totalAmountUsed: toNumber(usedCredit),
    ledraConfig: { interestType, creditInterest: processingFee },
  });
  return (
    <View style={customStyle}>
      <Text style={styles.title}>{texts.LEDRA_BILLING}</Text>
      <View style={styles.box}>
        <View style={styles.row}>
          <Text style={styles.label}>{texts.LEDRA_AVAILED}</Text>
          <Text style={styles.value}>{getFormattedPesos(usedCredit)}</Text>
        </View>
        <View style={[styles.row, styles.middle]}>
          <Text style={styles.label}>{renderProcessingFeeLabel(processingFee, interestType)}</Text>
          <Text style={styles.value}>{getFormattedPesos(creditServiceProcessingFee)}</Text>
        </View>
        <View style={styles.row}>
          <View style={styles.words}>
            <Text style={styles.value}>{texts.LEDRA_PAYMENT_DUE}</Text>
            {payLaterDescription ? <Text style={styles.note}>{payLaterDescription}</Text> : null}
            <Text style={styles.note}>{`${texts.DUE}: ${formatDate(payLaterDueDate, dateFormats.mmmDdYyyy)}`}</Text>
          </View>
          <Text style={styles.total}>{getFormattedPesos(totalAmountDue)}</Text>
        </View>
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 8, color: theme.textHigh },
  box: { ...cardEdge(theme), padding: 12 },
  row: { ...Containers.rowBetweenStart, gap: 12 },
  middle: {
    marginVertical: 8,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
  },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  words: { flex: 1 },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  total: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
}));
