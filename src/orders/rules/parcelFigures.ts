import { getComputedParcelPayment, getPaymentMethodAmountUsedInOrder } from '@/checkout/rules/order/parcelPayments';
import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { OrderMeta, OrderRecord, ParcelRecord } from '@/contract/records/order';
import { parseJSONObjectString } from '@/core/values/json';
import { sum } from '@/core/values/numbers';

/** What a parcel comes to, in pesos: the same that its owner saw when ordering. */
export interface ParcelFigures {
  goods: number;
  /** Cart rules, deals and the promotion of a way to pay. */
  savings: number;
  /** For the delivery; none once it is cancelled. */
  fees: number;
  total: number;
  /** By coins, credit or card. */
  paid: number;
  atTheDoor: number;
  /** For the card or the credit, beside all these sums. */
  paymentFee: number;
  /** What the card gets back. */
  refund: number;
}

/** Each parcel tells its own share of the order's savings. Where that is missing, one that is alone has them all. */
const dealSavings = ({ meta }: ParcelRecord, { meta: orderMeta, parcels = [] }: OrderRecord) => {
  const own = parseJSONObjectString<OrderMeta>(meta).total_order_cart_promo_discount;
  return own ?? (parcels.length > 1 ? 0 : parseJSONObjectString<OrderMeta>(orderMeta).total_order_cart_promo_discount);
};

export const parcelFigures = (parcel: ParcelRecord, order: OrderRecord): ParcelFigures => {
  const { items = [], payment, delivery_charges, priority_fee, status, meta } = parcel;
  const isCancelled = isOrderParcelCancelled(status);
  const isByCard = payment?.method === PAYMENT_METHODS.CARD;
  const computed = getComputedParcelPayment(payment);
  const { paymentOrderAmount, adjustedPaymentOrderAmount, fee, isTotalPaymentAdjusted } = computed;
  const { coins, credits } = getPaymentMethodAmountUsedInOrder({ payment, parcelMeta: parseJSONObjectString(meta) });

  const goods = sum(items.map(({ amount }) => amount?.value));
  const savings = sum([dealSavings(parcel, order), payment?.discount?.amount]);
  const fees = isCancelled ? 0 : sum([delivery_charges, priority_fee]);
  const total = sum([goods, -savings, fees]);
  const cardPaid = isTotalPaymentAdjusted ? adjustedPaymentOrderAmount : paymentOrderAmount;
  const paid = isByCard ? cardPaid : sum([coins, credits]);
  const partlyRefunded = isTotalPaymentAdjusted ? Math.max(0, computed.refundAmount) : 0;
  // The bank may have refused the card: a fee is noted all the same.
  const wholePayment = paymentOrderAmount > 0 ? computed.paymentTotal : 0;
  return {
    goods,
    savings,
    fees,
    total,
    paid,
    atTheDoor: isCancelled ? 0 : Math.max(0, sum([total, -paid])),
    paymentFee: isTotalPaymentAdjusted ? fee.adjustedPaymentFeeAmount : fee.paymentFeeAmount,
    refund: isByCard ? (isCancelled ? wholePayment : partlyRefunded) : 0,
  };
};
