import { sum } from './money';
import type { Parcel } from './newOrder';

/** One of its goods can't be had after all: what is paid for it comes down with the rest. */
export const runOut = (parcel: Parcel, productId: string) => {
  const item = parcel.items.find(({ product_id }) => product_id === productId);
  if (!item) return;
  const value = Number(item.amount?.value);
  Object.assign(item, { quantity: 0, amount: { value: '0.00' } });
  parcel.total = sum(parcel.items.map(({ amount }) => Number(amount?.value)));
  parcel.payment.adjusted_amount = Math.max(0, sum([Number(parcel.payment.amount), -value]));
};
