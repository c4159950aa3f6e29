import { getComputedParcelPayment, getPaymentMethodAmountUsedInOrder } from '@/checkout/rules/order/parcelPayments';
import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { OrderMeta, OrderRecord, ParcelRecord } from '@/contract/records/order';
import type { JsonText } from '@/contract/records/values';
import { parseJSONObjectString } from '@/core/values/json';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';

/** The amounts of a parcel, in pesos. The owner saw the same amounts when ordering. */
export interface ParcelFigures {
  goods: number;
  /** Savings by cart rules and deals, and the discount for the chosen way to pay. */
  savings: number;
  /** The fees for the delivery. A cancelled parcel has none. */
  fees: number;
  total: number;
  /** The amount paid by coins, credit or card. */
  paid: number;
  atTheDoor: number;
  /** The fee for paying by card or credit. It isn't included in `total` or `paid`. */
  paymentFee: number;
  /** The money that goes back to the card. */
  refund: number;
}

const readMeta = (meta?: JsonText) => parseJSONObjectString<OrderMeta>(meta);

const priceOf = ({ items = [] }: ParcelRecord) => sum(items.map(({ amount }) => amount?.value));

/**
 * The savings that belong to this parcel. If the service sends only the savings of the whole order, they are shared as
 * the owner saw them when ordering. Older orders don't say this, so each parcel gets a part that fits its price.
 */
const dealSavings = (parcel: ParcelRecord, { meta, parcels = [] }: OrderRecord) => {
  const own = readMeta(parcel.meta).total_order_cart_promo_discount;
  const { savings = {}, total_order_cart_promo_discount: all = sum(Object.values(savings)) } = readMeta(meta);
  if (own !== undefined || parcels.length < 2) return own ?? all;
  const seen = parcels.map(({ merchant_id = '' }) => toNumber(savings[merchant_id]));
  const shares = sum(seen) ? seen : parcels.map(priceOf);
  // Round running totals instead of the single parts, so that all parts add up exactly.
  const savedUntil = (end: number) =>
    roundNumberToTwoDecimals((toNumber(all) * sum(shares.slice(0, end))) / (sum(shares) || 1));
  const position = parcels.indexOf(parcel);
  return savedUntil(position + 1) - savedUntil(position);
};

export const parcelFigures = (parcel: ParcelRecord, order: OrderRecord): ParcelFigures => {
  const { items = [], payment, delivery_charges, priority_fee, status, meta } = parcel;
  const isCancelled = isOrderParcelCancelled(status);
  const isByCard = payment?.method === PAYMENT_METHODS.CARD;
  const computed = getComputedParcelPayment(payment);
  const { paymentOrderAmount, adjustedPaymentOrderAmount, fee, isTotalPaymentAdjusted } = computed;
  const { coins, credits } = getPaymentMethodAmountUsedInOrder({ payment, parcelMeta: parseJSONObjectString(meta) });

  const goods = priceOf(parcel);
  // If some goods have run out, the savings may be higher than the price of the goods that remain in the parcel. So
  // the savings count only up to that price.
  const promo = toNumber(payment?.discount?.adjusted_amount) || payment?.discount?.amount;
  const savings = Math.min(goods, sum([dealSavings(parcel, order), promo]));
  const fees = isCancelled ? 0 : sum([delivery_charges, priority_fee]);
  const total = sum([goods, -savings, fees]);
  // An adjusted amount of 0 can mean that the payment is unchanged, or that all of it was refunded. All of it was
  // refunded if the savings cover the price of all goods, or if the goods that remain cost nothing.
  const isPriced = items.some(({ quantity = 0, amount }) => quantity > 0 && amount?.value !== undefined);
  const isCovered = savings === goods && (goods > 0 || isPriced);
  const cardPaid = isTotalPaymentAdjusted ? adjustedPaymentOrderAmount : paymentOrderAmount;
  const paid = isCovered ? 0 : isByCard ? cardPaid : sum([coins, credits]);
  const partlyRefunded = isTotalPaymentAdjusted ? Math.max(0, computed.refundAmount) : 0;
  // If the bank has refused the card, the service still records a fee. But nothing was paid, so nothing goes back.
  const wholePayment = paymentOrderAmount > 0 ? computed.paymentTotal : 0;
  return {
    goods,
    savings,
    fees,
    total,
    paid,
    atTheDoor: isCancelled ? 0 : Math.max(0, sum([total, -paid])),
    paymentFee: isTotalPaymentAdjusted || isCovered ? fee.adjustedPaymentFeeAmount : fee.paymentFeeAmount,
    refund: isByCard ? (isCancelled || isCovered ? wholePayment : partlyRefunded) : 0,
  };
};
