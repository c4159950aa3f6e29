import { ORDER_STATUSES } from '@/contract/orders';
import { ordersOf } from '../orders/orders';
import type { Store } from '../store';
import type { World } from '../world';
import { type Product, productOf } from './products';

/** The products that the store has ordered lately, each of them once, with all its packs. */
export const recentProducts = (world: World, store: Store, merchantId?: string, orders = 10): Product[] => {
  const ids = ordersOf(world, store)
    .slice(0, orders)
    .flatMap(({ parcels }) => parcels)
    .filter((parcel) => parcel.status !== ORDER_STATUSES.CANCELLED)
    .filter((parcel) => !merchantId || parcel.merchant_id === merchantId)
    .flatMap(({ items }) => items.map(({ product_id }) => product_id ?? ''));
  return [...new Set(ids.flatMap((id) => productOf(world, id) ?? []))];
};
