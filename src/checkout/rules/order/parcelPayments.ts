import { PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import type { OrderMeta, ParcelPayment } from '@/contract/records/order';
import { sum, toNumber } from '@/core/values/numbers';

/** The sums that the store pays for a parcel. Fields with "adjusted" have the sums after the parcel's last change. */
export const getComputedParcelPayment = (payment?: ParcelPayment | null) => {
  const { amount, adjusted_amount } = payment ?? {};
  // The service sends null for missing data.
  const fee = payment?.fee ?? {};
  const paymentOrderAmount = toNumber(amount);
  const adjustedPaymentOrderAmount = toNumber(adjusted_amount);
  const paymentFeeAmount = toNumber(fee.amount);
  const adjustedPaymentFeeAmount = toNumber(fee.adjusted_amount);
  const paymentTotal = sum([paymentOrderAmount, paymentFeeAmount]);
  const adjustedPaymentTotal = sum([adjustedPaymentOrderAmount, adjustedPaymentFeeAmount]);
  return {
    paymentOrderAmount,
    adjustedPaymentOrderAmount,
    fee: {
      paymentFeeAmount,
      adjustedPaymentFeeAmount,
      paymentFeeRate: toNumber(fee.value),
      paymentFeeType: fee.type ?? '',
    },
    paymentTotal,
    adjustedPaymentTotal,
    refundAmount: Number((paymentTotal - adjustedPaymentTotal).toFixed(2)),
    isTotalPaymentAdjusted: adjustedPaymentTotal !== 0,
  };
};

const creditMethod = PaymentOptionTypes.LEDRA.replaceAll('-', '');

/** The coins or the credit that paid for a parcel. */
export const getPaymentMethodAmountUsedInOrder = ({
  payment,
  parcelMeta = {},
}: {
  payment?: ParcelPayment | null;
  parcelMeta?: OrderMeta;
}) => {
  const { method, adjusted_amount, amount } = payment ?? {};
  const paid = toNumber(adjusted_amount) || toNumber(amount);
  return {
    coins: method === PaymentOptionTypes.TOKARA ? paid || toNumber(parcelMeta.points_to_use) : 0,
    credits: method === creditMethod ? paid || toNumber(parcelMeta.credits_to_use) : 0,
  };
};
