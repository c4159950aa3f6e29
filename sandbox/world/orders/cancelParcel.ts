import { coinGroups } from '@/contract/coins';
import { ORDER_STATUSES } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import { inLanguage, type Words } from '../../settings';
import { packOf } from '../catalog/products';
import { returnCredit } from '../credit/credit';
import type { Store } from '../store';
import { localTime } from '../time';
import { addCoins, refund } from '../wallet/coins';
import type { World } from '../world';
import type { Order, Parcel } from './newOrder';
import { paidFor } from './runOut';

/** Cancels a parcel. Puts its goods back into the stock, and refunds what the store has paid. */
export const cancelParcel = (world: World, store: Store, order: Order, parcel: Parcel, reason: Words) => {
  const now = localTime(world.now());
  Object.assign(parcel, {
    status: ORDER_STATUSES.CANCELLED,
    status_reason: inLanguage(world, reason),
    cancellation_date: now,
    updated_at: now,
  });
  for (const { product_id = '', quantity = 0 } of parcel.items) {
    const pack = packOf(world, product_id);
    if (pack) pack.stock += quantity;
  }
  const amount = paidFor(parcel);
  if (parcel.payment.method === PAYMENT_METHODS.TOKARA && amount) {
    addCoins(world, store, { amount, group: coinGroups.ordering, title: refund, details: order.id });
  }
  if (parcel.payment.method === PAYMENT_METHODS.LEDRA) {
    returnCredit(world, store, `${order.reference} ${parcel.merchant_id}`);
  }
  if (order.parcels.every(({ status }) => status === ORDER_STATUSES.CANCELLED)) store.orderCount -= 1;
};
