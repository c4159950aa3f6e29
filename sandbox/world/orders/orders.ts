import { IS_NOT_PENDING_STATUSES, ORDER_STATUSES } from '@/contract/orders';
import type { Store } from '../store';
import { perStore, type World } from '../world';
import type { Order, Parcel } from './newOrder';
import { pastOrders } from './pastOrders';

/** All orders of a store, the newest first. To add an order, call `ordersOf(world, store).unshift(order)`. */
export const ordersOf = perStore((world, store): Order[] => pastOrders(world, store));

const isOpen = ({ status }: Parcel) =>
  !IS_NOT_PENDING_STATUSES.includes(status) && status !== ORDER_STATUSES.PAYMENT_PENDING;

/** The parcels that the store still expects from this supplier. */
export const openParcels = (world: World, store: Store, merchantId: string) =>
  ordersOf(world, store)
    .flatMap(({ parcels }) => parcels)
    .filter((parcel) => parcel.merchant_id === merchantId && isOpen(parcel));

/** Finds a parcel of any store by its id. Returns it with its order and store. */
export const parcelOf = (world: World, id: string) => {
  for (const store of world.stores) {
    for (const order of ordersOf(world, store)) {
      const parcel = order.parcels.find((one) => one.id === id);
      if (parcel) return { parcel, order, store };
    }
  }
  return undefined;
};
