import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { iconNames } from '@/contract/names/iconNames';
import { isPercentage } from '@/contract/payments';
import type { PaymentInProgress } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { FIELDS } from './paymentFields';
import {
  isPaymentUsingBank,
  isPaymentUsingCOD,
  isPaymentUsingCreditCard,
  isPaymentUsingLedra,
  isPaymentUsingTokara,
} from './paymentTests';

/** "Processing fee (3%)", or "Processing fee" if the fee is in pesos. */
export const renderProcessingFeeLabel = (interest?: number | string | false, interestType?: string) =>
  interest && isPercentage(interestType) ? `${appStrings.PROCESSING_FEE} (${interest}%)` : appStrings.PROCESSING_FEE;

type Value = number | string | undefined;

export interface SummaryRow {
  label: string;
  value: Value;
  type?: string;
  faIconName?: string;
}

interface Applied {
  label?: string;
  value?: Value;
}

interface Summary {
  mode?: string;
  remainingProductsAmount?: number;
  creditAmountUsed?: number;
  labelForInterest?: string;
  interest?: Value;
  deliveryFeeData?: PaymentInProgress['deliveryFeeData'];
  labelForTotal?: string;
  total?: Value;
  processingFee?: number;
  /** If this list has rows, the summary shows only these rows. */
  customSummaryTexts?: readonly SummaryRow[];
  showPriorityFeeText?: boolean;
  showExpressFeeText?: boolean;
  paymentPromoDiscountApplied?: Applied | null;
  paymentPromoRebateApplied?: Applied | null;
  balanceUsedSummary?: Applied | null;
  deliveryFeeLabel?: string;
}

const row = ({ label = '', value = '' }: Applied, more: Partial<SummaryRow> = {}): SummaryRow => ({
  label,
  value,
  ...more,
});

/** The rows with the sums of a payment. Each way to pay has its own rows. */
export const getPaymentSummaryTexts = ({
  mode = '',
  remainingProductsAmount = 0,
  creditAmountUsed = 0,
  labelForInterest = '',
  interest,
  deliveryFeeData = {},
  labelForTotal = '',
  total = 0,
  processingFee = 0,
  customSummaryTexts = [],
  showPriorityFeeText = false,
  showExpressFeeText = false,
  paymentPromoDiscountApplied: discount,
  paymentPromoRebateApplied: rebate,
  balanceUsedSummary: balance,
  deliveryFeeLabel = appStrings.DELIVERY_FEE,
}: Summary): readonly SummaryRow[] => {
  if (customSummaryTexts.length) return customSummaryTexts;
  const faIconName = iconNames.TAG;
  const totals = [{ label: labelForTotal, value: total, type: FIELDS.TOTAL }];
  const discounts = discount ? [row(discount, { faIconName })] : [];
  const rebates = rebate ? [row(rebate, { faIconName, type: FIELDS.REBATE_AMOUNT_PROMO })] : [];
  const fee = { label: labelForInterest, value: interest };

  if (isPaymentUsingCOD(mode)) {
    const expressLabel = showExpressFeeText ? texts.EXPRESS_FEE : deliveryFeeLabel;
    const label = showPriorityFeeText ? texts.PRIORITY_FEE : expressLabel;
    return [
      { label: texts.CASH_ON_DELIVERY, value: remainingProductsAmount },
      { label, value: deliveryFeeData.label, type: 'delivery_fee' },
      ...totals,
    ];
  }
  if (isPaymentUsingLedra(mode)) {
    const availed = { label: `${productNames.Ledra} ${texts.AVAILED}`, value: creditAmountUsed };
    return [availed, fee, ...discounts, ...totals, ...rebates];
  }
  if (isPaymentUsingBank(mode)) {
    return [{ label: appStrings.PROCESSING_FEE, value: processingFee }, ...totals, ...discounts, ...rebates];
  }
  if (isPaymentUsingCreditCard(mode)) {
    const amount = { label: texts.ORDER_AMOUNT, value: remainingProductsAmount };
    return [amount, fee, ...discounts, ...totals, ...rebates];
  }
  if (isPaymentUsingTokara(mode)) return [...(balance ? [row(balance)] : []), ...discounts, ...totals, ...rebates];
  return totals;
};
