import { coinGroups } from '@/contract/coins';
import { TOP_UP_REQUEST_STATUS } from '@/contract/topUps';
import type { Words } from '../../settings';
import type { Store } from '../store';
import { day, hour, localDate } from '../time';
import { perStore, type World } from '../world';
import { addCoins } from './coins';

type Status = keyof typeof TOP_UP_REQUEST_STATUS;

/** A top-up: the store pays, and gets coins for it. */
export interface TopUp {
  id: string;
  /**
   * The app's own reference. If the app sends the same reference again, it gets this top-up, and no second one is made.
   */
  c_order_id: string;
  by: 'online' | 'rider' | 'deposit';
  amount: number;
  fee: number;
  status: Status;
  requestedAt: number;
  /** The e-wallet or bank of an online top-up. */
  way?: string;
  /** Only for a deposit: when the coins come. Missing until the store has sent the receipt. */
  arrivesAt?: number;
  /** Only for a rider: the day of the visit, such as "2027-01-05". */
  requested_delivery_date?: string;
  /** Only for a rider: true if the rider also brings goods. */
  has_scheduled_delivery?: boolean;
  has_assigned_shipper?: boolean;
}

/**
 * All top-ups of a store, the newest first. At the start there are three. Two are waiting for a rider, and the third is
 * completed.
 */
export const topUpsOf = perStore((world, store): TopUp[] => {
  const topUp = (fields: Omit<TopUp, 'id' | 'c_order_id' | 'requestedAt'>, days: number): TopUp => ({
    id: world.newId(),
    c_order_id: world.newId('top-up-'),
    requestedAt: world.startedAt - days * day,
    ...fields,
  });
  if (!store.orderCount) return [];
  const { PENDING, COMPLETED_SUCCESS } = TOP_UP_REQUEST_STATUS;
  const requested_delivery_date = localDate(world.startedAt + day);
  return [
    topUp({ by: 'rider', amount: 1000, fee: 10, status: PENDING, requested_delivery_date }, 0.25),
    topUp({ by: 'rider', amount: 300, fee: 0, status: PENDING, requested_delivery_date }, 0.5),
    topUp({ by: 'online', amount: 2000, fee: 0, status: COMPLETED_SUCCESS }, 30),
  ];
});

export const requestTopUp = (
  world: World,
  store: Store,
  request: Omit<TopUp, 'id' | 'requestedAt' | 'status'>,
): TopUp => {
  const requests = topUpsOf(world, store);
  const known = requests.find(({ c_order_id }) => c_order_id === request.c_order_id);
  if (known) return known;
  const topUp = { ...request, id: world.newId(), requestedAt: world.now(), status: TOP_UP_REQUEST_STATUS.PENDING };
  requests.unshift(topUp);
  return topUp;
};

export const findTopUp = (world: World, id: unknown) => {
  for (const store of world.stores) {
    const topUp = topUpsOf(world, store).find((one) => one.id === String(id));
    if (topUp) return { store, topUp };
  }
  return undefined;
};

/** How long the page for a payment can be used. */
const paymentPageLifetime = hour / 2;

/** The status of a top-up. An online top-up fails if the owner hasn't paid in time. */
export const statusOf = (world: World, store: Store, topUp: TopUp) => {
  const hasLapsed = topUp.by === 'online' && world.now() - topUp.requestedAt > paymentPageLifetime;
  return (hasLapsed ? endTopUp(world, store, topUp, TOP_UP_REQUEST_STATUS.FAILED) : topUp).status;
};

/** Gives the store the coins of the deposits that have arrived by now. */
export const settleDeposits = (world: World, store: Store) => {
  for (const topUp of topUpsOf(world, store)) {
    if (topUp.arrivesAt && topUp.arrivesAt <= world.now()) {
      endTopUp(world, store, topUp, TOP_UP_REQUEST_STATUS.COMPLETED_SUCCESS);
    }
  }
};

/** Ends a top-up. If it has succeeded, the store gets the coins. Does nothing if the top-up has ended before. */
export const endTopUp = (world: World, store: Store, topUp: TopUp, status: Status) => {
  if (topUp.status !== TOP_UP_REQUEST_STATUS.PENDING || status === topUp.status) return topUp;
  topUp.status = status;
  if (status === TOP_UP_REQUEST_STATUS.COMPLETED_SUCCESS) {
    const details: Words | string =
      topUp.by === 'rider' ? ['Cash sa rider', 'Cash to the rider'] : (topUp.way ?? 'Online');
    addCoins(world, store, { amount: topUp.amount, group: coinGroups.topUp, title: 'Top up', details });
  }
  return topUp;
};
