import { ORDER_STATUSES } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import { inLanguage } from '../../settings';
import { type Product, productsOf } from '../catalog/products';
import type { Store } from '../store';
import { day, localDate, localTime } from '../time';
import type { World } from '../world';
import { cancellationReasons } from './cancellationReasons';
import { bundleCashback, newOrder, type Order, type OrderRequest, type Parcel } from './newOrder';
import { runOut } from './runOut';

/** The first products of a brand that this supplier sells. */
const some = (world: World, merchantId: string, brand: string, count: number): Product[] =>
  productsOf(world)
    .filter(({ brand_name, merchant_id }) => brand_name === brand && merchant_id === merchantId)
    .slice(0, count);

const lines = (products: Product[], quantity: number) => products.map(({ id }) => ({ id, quantity }));

const order = (world: World, store: Store, placed: number, request: Omit<OrderRequest, 'placedAt' | 'reference'>) =>
  newOrder(world, store, { ...request, placedAt: world.startedAt - placed * day, reference: world.newId('order-') });

const move = (parcel: Parcel | undefined, status: Parcel['status'], when: number, more: Partial<Parcel> = {}) => {
  if (!parcel) return;
  Object.assign(parcel, { status, reference_id: parcel.number, updated_at: localTime(when), ...more });
};

/** An order that was delivered three days ago. It contains a bundle. One other product was sold out. */
const delivered = (world: World, store: Store) => {
  const bundle = some(world, '1', 'Sabawan', 2);
  const deliveredAt = world.startedAt - 3 * day;
  const placed = order(world, store, 5, {
    parcels: [
      {
        merchantId: '1',
        deliverOn: localDate(deliveredAt),
        method: PAYMENT_METHODS.TOKARA,
        lines: [
          ...lines(some(world, '1', 'Kapehan', 3), 60),
          ...lines(bundle, 24),
          ...lines(some(world, '1', 'Gatasa', 1), 12),
        ],
        coins: bundleCashback,
        bundle: {
          id: `1#uptrade_bundle#${some(world, '1', 'Kapehan', 1)[0]?.product_template_id}`,
          bundleName: 'Kapehan + Sabawan',
          bundleProducts: bundle.map(({ id, display_name }) => ({ id, name: display_name, quantity: 24 })),
        },
      },
    ],
  });
  const [parcel] = placed.parcels;
  if (parcel) runOut(parcel, parcel.items.at(-1)?.product_id ?? '');
  move(parcel, ORDER_STATUSES.DELIVERED, deliveredAt);
  return placed;
};

const cancelled = (world: World, store: Store) => {
  const placed = order(world, store, 9, {
    parcels: [
      {
        merchantId: '2',
        deliverOn: localDate(world.startedAt - 7 * day),
        method: PAYMENT_METHODS.CARD,
        lines: lines(some(world, '2', 'Kapehan', 4), 40),
      },
    ],
  });
  const when = world.startedAt - 8.5 * day;
  move(placed.parcels[0], ORDER_STATUSES.CANCELLED, when, {
    cancellation_date: localTime(when),
    status_reason: inLanguage(world, cancellationReasons.CHANGED_MIND),
  });
  return placed;
};

const old = (world: World, store: Store) => {
  const deliveredAt = world.startedAt - 18 * day;
  const placed = order(world, store, 20, {
    parcels: [{ merchantId: '1', deliverOn: localDate(deliveredAt), lines: lines(some(world, '1', 'Putix', 4), 12) }],
  });
  move(placed.parcels[0], ORDER_STATUSES.DELIVERED, deliveredAt);
  return placed;
};

/** An order from two suppliers that was placed half an hour ago. It was paid with coins. */
const open = (world: World, store: Store) => {
  const coins = { method: PAYMENT_METHODS.TOKARA };
  const placed = order(world, store, 0.02, {
    parcels: [
      {
        merchantId: '1',
        deliverOn: localDate(world.startedAt + day),
        lines: lines(some(world, '1', 'Kapehan', 2), 90),
        ...coins,
      },
      {
        merchantId: '2',
        deliverOn: localDate(world.startedAt + 2 * day),
        lines: lines(some(world, '2', 'Sabawan', 3), 48),
        ...coins,
      },
    ],
  });
  for (const parcel of placed.parcels) move(parcel, ORDER_STATUSES.APPROVED, world.startedAt - 0.02 * day);
  return placed;
};

/** The orders that a store had placed before its world began, the newest first. */
export const pastOrders = (world: World, store: Store): Order[] => {
  if (!store.orderCount || store.services.FMCG !== 'ACTIVE') return [];
  const usual = [delivered, cancelled, old];
  return (store.hasOpenOrder ? [open, ...usual] : usual).map((make) => make(world, store));
};
