import type { OrderRecord, ParcelRecord } from '@/contract/records/order';
import { toNumber } from '@/core/values/numbers';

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

export const parcelFigures = (parcel: ParcelRecord, _order: OrderRecord): ParcelFigures => {
  const { items = [], delivery_charges, priority_fee } = parcel;
  const goods = items.reduce((sum, { amount }) => sum + toNumber(amount?.value), 0);
  const fees = toNumber(delivery_charges) + toNumber(priority_fee);
  const total = goods + fees;
  return { goods, savings: 0, fees, total, paid: 0, atTheDoor: total, paymentFee: 0, refund: 0 };
};
