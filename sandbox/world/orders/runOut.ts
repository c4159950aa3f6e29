import { sum, toCentavo } from '../money';
import type { Parcel } from './newOrder';

/** One of its goods can't be had after all: what is paid for it comes down with the rest. */
export const runOut = (parcel: Parcel, productId: string) => {
  const item = parcel.items.find(({ product_id }) => product_id === productId);
  if (!item) return;
  const value = Number(item.amount?.value);
  Object.assign(item, { quantity: 0, amount: { value: '0.00' } });
  parcel.total = sum(parcel.items.map(({ amount }) => Number(amount?.value)));
  const { payment } = parcel;
  const before = Number(payment.amount);
  payment.adjusted_amount = Math.max(0, sum([before, -value]));
  if (payment.fee) {
    payment.fee.adjusted_amount = toCentavo((Number(payment.fee.amount) * payment.adjusted_amount) / before);
  }
};
