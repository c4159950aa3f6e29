import { Text, View } from 'react-native';
import { getFormattedAmount } from '@/checkout/rules/payment/paymentAmounts';
import { FIELDS } from '@/checkout/rules/payment/paymentFields';
import {
  getPaymentSummaryTexts,
  renderProcessingFeeLabel,
  type SummaryRow,
} from '@/checkout/rules/payment/paymentSummary';
import { isPaymentUsingCreditCard } from '@/checkout/rules/payment/paymentTests';
import { generateCardProcessingFeeLabel } from '@/checkout/rules/payment/processingFees';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { useGetDeliveryFeeModifiers } from '@/checkout/state/useGetDeliveryFeeModifiers';
import { MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT } from '@/contract/mobileNumbers';
import { iconNames } from '@/contract/names/iconNames';
import type { PaymentInProgress } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { formatMobileNumber } from '@/core/values/mobileNumbers';
import { singleMissionDelivery } from '@/goods/rules/deliveryDateConstants';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

type Figures = NonNullable<Parameters<typeof getPaymentSummaryTexts>[0]>;

interface PaymentSummaryProps
  extends Pick<
    Figures,
    | 'mode'
    | 'deliveryFeeData'
    | 'labelForTotal'
    | 'total'
    | 'customSummaryTexts'
    | 'paymentPromoDiscountApplied'
    | 'paymentPromoRebateApplied'
    | 'balanceUsedSummary'
  > {
  /** The sum of the order. */
  amount?: number;
  creditAvailed?: number | string;
  comment?: string;
  totalProcessingFee?: number;
  /** The card fee before a card is accepted. After that, the fee comes from the purchase. */
  cardFee?: Pick<NonNullable<PaymentInProgress['creditCardInfo']>, 'processingFeeType' | 'profileFeeRate'>;
}

/** 12 and "12" become "₱12.00". Other texts stay as they are. */
const inPesos = (value: SummaryRow['value'] = '') =>
  value !== '' && Number.isFinite(Number(value)) ? getFormattedAmount(value) : String(value);

const Value = ({ value, type }: SummaryRow) => {
  const styles = useStyles();
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const { isSingleMissionDelivery } = useGetDeliveryFeeModifiers({ ignoreAvailableDeliveryDates: true });
  if (type === FIELDS.MOBILE_NUMBER)
    return <Text style={styles.value}>{formatMobileNumber(String(value), MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT)}</Text>;
  if (type === 'delivery_fee' && isSingleMissionDelivery) {
    const fee = inPesos(singleMissionDelivery.deliveryFee);
    if (purchase.isSingleMissionNoRewards) return <Text style={styles.value}>{fee}</Text>;
    if (purchase.isSingleMissionRewards) {
      return (
        <Text style={styles.value}>
          <Text style={styles.slashed}>{fee}</Text> {inPesos(0)}
        </Text>
      );
    }
  }
  const isTotal = type === FIELDS.TOTAL || type === FIELDS.AMOUNT_TO_BE_RECEIVED;
  const isCashback = type === FIELDS.REBATE_AMOUNT_PROMO;
  return (
    <View style={styles.amount}>
      <Text style={[styles.value, isTotal && styles.total, isCashback && styles.good]}>{inPesos(value)}</Text>
      {isCashback && <ZTCoin width={16} height={16} />}
    </View>
  );
};

/** The sums of one payment, row by row. */
export const PaymentSummary = ({
  mode = '',
  amount = 0,
  creditAvailed = 0,
  totalProcessingFee = 0,
  comment = '',
  cardFee,
  ...figures
}: PaymentSummaryProps) => {
  const styles = useStyles();
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const { merchantId, amountInfo, selectedCreditOption = {}, creditCardInfo } = purchase;
  const { shippingFeeName } = useGetDeliveryFee({ merchant_id: merchantId });
  const modifiers = useGetDeliveryFeeModifiers({ ignoreAvailableDeliveryDates: true });
  const { processingFeeType, profileFeeRate } = cardFee ?? creditCardInfo ?? {};
  const rows = getPaymentSummaryTexts({
    ...figures,
    mode,
    remainingProductsAmount: amount,
    creditAmountUsed: Number(creditAvailed),
    labelForInterest: isPaymentUsingCreditCard(mode)
      ? generateCardProcessingFeeLabel({
          type: processingFeeType,
          profileFeeRate,
          prependText: appStrings.PROCESSING_FEE,
          preFeeRateText: ' ',
          postFeeRateText: '',
        })
      : renderProcessingFeeLabel(selectedCreditOption.credit_interest, selectedCreditOption.interest_type),
    interest: totalProcessingFee,
    processingFee: amountInfo?.processingFee,
    showPriorityFeeText: modifiers.isPriorityDeliveryEnabled && purchase.isPriorityDeliveryDate === true,
    showExpressFeeText:
      (modifiers.isSameDayDeliveryEnabled && purchase.isSameDayDeliveryDate === true) ||
      (modifiers.isNextDayDeliveryEnabled && purchase.isNextDayDeliveryDate === true),
    deliveryFeeLabel: shippingFeeName,
  });
  return (
    <View style={styles.rows}>
      {rows.map((row) => (
        <View key={row.label} style={styles.row}>
          {row.faIconName ? <FAIcon icon={row.faIconName} size={16} color={styles.good.color} /> : null}
          <Text style={[styles.label, row.type === FIELDS.TOTAL && styles.totalLabel]}>{row.label}</Text>
          <Value {...row} />
        </View>
      ))}
      {comment ? (
        <View style={styles.comment}>
          <FAIcon icon={iconNames.CIRCLE_INFO} size={16} color={styles.label.color} />
          <Text style={styles.label}>{comment}</Text>
        </View>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  rows: { gap: 6, paddingVertical: 12, borderTopWidth: 1, borderColor: theme.borderTertiary },
  row: { ...Containers.rowStartCenter, gap: 8 },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  amount: { ...Containers.rowEndCenter, gap: 4 },
  value: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'right', color: theme.textHigh },
  slashed: { color: theme.textLow, textDecorationLine: 'line-through' },
  totalLabel: { ...Typography.semiBoldText, color: theme.textHigh },
  total: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  good: { color: theme.accentText },
  comment: { ...Containers.rowStartStart, gap: 8, padding: 12, borderRadius: 8, backgroundColor: theme.highlight },
}));
