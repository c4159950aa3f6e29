import { coinGroups } from '@/contract/coins';
import { ORDER_STATUSES, type OrderStatusKey } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import { lowerCredit } from '../credit/credit';
import type { Store } from '../store';
import { day, hour, localDate, localTime } from '../time';
import { addCoins, refund } from '../wallet/coins';
import type { World } from '../world';
import { cancelParcel } from './cancelParcel';
import { type Order, type Parcel, parcelMeta } from './newOrder';
import { ordersOf, parcelOf } from './orders';
import { runOut } from './runOut';

const { PENDING, IN_ZENTARO_FMCG_SYSTEM, APPROVED, PACKED, DISPATCHED, DELIVERED, CANCELLED } = ORDER_STATUSES;
const minute = hour / 60;

/**
 * The statuses that a parcel gets one after the other, each with its time. There is at least an hour between two of
 * them.
 */
const stepsOf = ({ requested_delivery_date: date = '' }: Parcel, placedAt: number): [OrderStatusKey, number][] => {
  const midnight = Date.parse(`${date}T00:00:00+08:00`) || placedAt + day;
  const approved = placedAt + minute;
  const packed = Math.max(midnight - 6 * hour, approved + hour);
  const dispatched = Math.max(midnight + 7 * hour, packed + hour);
  const delivered = Math.max(midnight + 12 * hour, dispatched + hour);
  return [
    [APPROVED, approved],
    [PACKED, packed],
    [DISPATCHED, dispatched],
    [DELIVERED, delivered],
  ];
};

/** Gives a parcel a new status. If the parcel is delivered now, the store gets the coins for this parcel. */
const move = (world: World, store: Store, { id }: Order, parcel: Parcel, status: OrderStatusKey, at: number) => {
  if (parcel.status === status) return;
  Object.assign(parcel, { status, reference_id: parcel.number, updated_at: localTime(at) });
  if (status !== DELIVERED) return;
  parcel.delivery_date = localDate(at);
  const amount = Number(parcelMeta(parcel).rebate ?? 0);
  if (amount) addCoins(world, store, { amount, group: coinGroups.ordering, title: 'Cashback', details: id });
};

/** Gives each parcel of a store the status that it should have by now. A cancelled parcel stays cancelled. */
export const settleParcels = (world: World, store: Store) => {
  for (const order of ordersOf(world, store)) {
    for (const parcel of order.parcels) {
      const steps = stepsOf(parcel, order.placedAt);
      const isNew = [PENDING, IN_ZENTARO_FMCG_SYSTEM].some((status) => status === parcel.status);
      const reached = isNew ? -1 : steps.findIndex(([status]) => status === parcel.status);
      if (!isNew && reached < 0) continue;
      for (const [status, at] of steps.slice(reached + 1)) {
        if (at <= world.now()) move(world, store, order, parcel, status, at);
      }
    }
  }
};

/**
 * Removes a sold-out product from a parcel, or cancels the parcel if nothing else is in it. Refunds the price, unless
 * the owner paid by card, because then the card's bank makes the refund.
 */
const dropSoldOut = (world: World, store: Store, order: Order, parcel: Parcel, productId: string) => {
  if (parcel.status === CANCELLED) return;
  if (parcel.items.every(({ product_id, quantity }) => product_id === productId || !quantity)) {
    // `cancelParcel` puts the quantities back into the stock. These goods don't exist, so their quantity must be 0.
    for (const item of parcel.items) item.quantity = 0;
    cancelParcel(world, store, order, parcel, ['Ubos na ang mga inorder', 'All that was ordered is sold out']);
    return;
  }
  const { id, reference } = order;
  const { method } = parcel.payment;
  const tooMuch = runOut(parcel, productId);
  if (method === PAYMENT_METHODS.TOKARA && tooMuch.amount) {
    addCoins(world, store, { amount: tooMuch.amount, group: coinGroups.ordering, title: refund, details: id });
  }
  if (method === PAYMENT_METHODS.LEDRA) lowerCredit(world, store, `${reference} ${parcel.merchant_id}`, tooMuch);
};

/** For tests. Changes the fields of a parcel. `soldOut` is the id of a product that runs out. */
export const changeParcel = (
  world: World,
  id: string,
  { status, soldOut, ...fields }: Partial<Parcel> & { soldOut?: string },
) => {
  const found = parcelOf(world, id);
  if (!found) return undefined;
  const { parcel, order, store } = found;
  Object.assign(parcel, fields);
  if (soldOut) dropSoldOut(world, store, order, parcel, soldOut);
  if (status) move(world, store, order, parcel, status, world.now());
  return parcel;
};
