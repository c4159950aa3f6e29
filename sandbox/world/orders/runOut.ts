import { sum, toCentavo } from '../money';
import { type Parcel, parcelMeta } from './newOrder';

/** The sum that the store has paid for a parcel, minus the refunds for goods that ran out. */
export const paidFor = ({ payment }: Parcel) => Number(payment.adjusted_amount ?? payment.amount);

const feeFor = ({ payment }: Parcel) => Number(payment.fee?.adjusted_amount ?? payment.fee?.amount ?? 0);

/**
 * Removes a sold-out product from a parcel, and lowers the sum to pay. Returns the amount to refund, and the part of
 * the fee to refund.
 */
export const runOut = (parcel: Parcel, productId: string) => {
  const item = parcel.items.find(({ product_id }) => product_id === productId);
  if (!item) return { amount: 0, fee: 0 };
  Object.assign(item, { quantity: 0, amount: { value: '0.00' } });
  parcel.total = sum(parcel.items.map(({ amount }) => Number(amount?.value)));
  const { payment } = parcel;
  const before = { amount: paidFor(parcel), fee: feeFor(parcel) };
  const savings = [parcelMeta(parcel).total_order_cart_promo_discount, payment.discount?.amount];
  const due = Math.max(0, sum([parcel.total, ...savings.map((saved) => -Number(saved ?? 0))]));
  payment.adjusted_amount = Math.min(before.amount, due);
  if (payment.fee) {
    payment.fee.adjusted_amount = toCentavo(
      (Number(payment.fee.amount) * payment.adjusted_amount) / Number(payment.amount),
    );
  }
  return { amount: sum([before.amount, -paidFor(parcel)]), fee: sum([before.fee, -feeFor(parcel)]) };
};
