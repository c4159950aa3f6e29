import { PaymentSummary } from '@/checkout/components/options/PaymentSummary';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { paymentForAmount } from '@/checkout/rules/payment/paymentOptions';
import { computePaymentProfile } from '@/checkout/rules/payment/processingFees';
import type { SelectedPayment } from '@/contract/records/payment';
import { sum } from '@/core/values/numbers';

interface CardFeeProps {
  payment: SelectedPayment;
  /** The sum without fees. */
  amount: number;
}

/** The sums of a payment by card, with its fee. */
export const CardFee = ({ payment, amount }: CardFeeProps) => {
  const {
    mode,
    merchantPaymentProfile,
    totalDiscountFromPromo = 0,
    totalRebateFromPromo = 0,
  } = paymentForAmount(payment, amount);
  const { profileProcessingFee, profileFeeRate, type } = computePaymentProfile({
    merchantPaymentProfile,
    totalAmount: amount,
    totalPaymentPromoDiscount: totalDiscountFromPromo,
  });
  return (
    <PaymentSummary
      mode={mode}
      amount={amount}
      totalProcessingFee={profileProcessingFee}
      cardFee={{ processingFeeType: type, profileFeeRate }}
      labelForTotal={texts.CARD_TOTAL}
      total={sum([amount, -totalDiscountFromPromo, profileProcessingFee])}
      paymentPromoDiscountApplied={
        totalDiscountFromPromo > 0 ? { label: texts.PAYMENT_PROMO, value: -totalDiscountFromPromo } : null
      }
      paymentPromoRebateApplied={
        totalRebateFromPromo > 0 ? { label: texts.PAYMENT_PROMO, value: totalRebateFromPromo } : null
      }
    />
  );
};
