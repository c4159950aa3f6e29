import { coinGroups } from '@/contract/coins';
import { PAYMENT_METHODS } from '@/contract/payments';
import { notPaid } from '../service';
import { inLanguage, type Words } from '../settings';
import { sum, toCentavo } from './money';
import { ordersOf } from './orders';
import type { Store } from './stores';
import { day } from './time';
import { perStore, type World } from './world';

export interface Movement {
  /** Pesos, above 0. */
  amount: number;
  /** What the coins were for; the history filters by it. */
  group: string;
  title: Words | string;
  details: Words | string;
}

/** An entry of a store's coins, in its owner's language. Its amount is below 0 when they have left. */
export interface CoinEntry extends Movement {
  id: string;
  title: string;
  details: string;
  at: number;
  /** The owner has reported it. */
  ticketId?: string;
}

/** What coins are called that come back after a payment that failed or was cancelled. */
export const refund: Words = ['Ibinalik na bayad', 'Refund'];

const usual = [
  [1, -50, coinGroups.services, 'Load', 'Huni Regular 50'],
  [2, -1240, coinGroups.services, ['Bayad sa bill', 'Bill payment'], 'Liwanag Electric'],
  [3, -99, coinGroups.services, 'Load', 'Sagap Data 99'],
  [4, -450, coinGroups.services, ['Bayad sa bill', 'Bill payment'], "Neneng's Cable"],
  [5, -999, coinGroups.services, ['Bayad sa bill', 'Bill payment'], 'Bilis "Fiber"'],
  [6, 350, coinGroups.qr, ['Bayad gamit ang QR', 'QR payment'], 'Celia Domingo'],
] as const;

/** All that has come and gone, the newest first. It comes to `store.coins`, which nothing else changes. */
export const coinEntriesOf = perStore((world, store): CoinEntry[] => {
  const entry = (at: number, amount: number, group: string, title: Words | string, details: string): CoinEntry => ({
    id: world.newId(),
    ...{ at, amount, group, title: inLanguage(world, title), details },
  });
  if (!store.orderCount)
    return store.coins ? [entry(world.startedAt, store.coins, coinGroups.topUp, 'Top up', '')] : [];
  const ordered = ordersOf(world, store).flatMap(({ placedAt, parcels }) =>
    parcels
      .filter(({ payment }) => payment.method === PAYMENT_METHODS.TOKARA)
      .map(({ id, payment }) =>
        entry(placedAt, -(Number(payment.adjusted_amount) || Number(payment.amount)), coinGroups.ordering, 'Order', id),
      ),
  );
  const later = [
    ...ordered,
    ...usual.map(([days, amount, group, title, details]) =>
      entry(world.startedAt - days * day, amount, group, title, details),
    ),
  ].sort((a, b) => b.at - a.at);
  const [reported] = later.filter(({ amount }) => amount > 0);
  if (reported) reported.ticketId = world.newId('T');
  const first = store.coins - sum(later.map(({ amount }) => amount));
  return [...later, entry(world.startedAt - 30 * day, toCentavo(first), coinGroups.topUp, 'Top up', 'GCash')];
});

const move = (world: World, store: Store, { amount, group, ...words }: Movement) => {
  const entries = coinEntriesOf(world, store);
  const [title, details] = [inLanguage(world, words.title), inLanguage(world, words.details)];
  const entry = { id: world.newId(), at: world.now(), group, title, details, amount: toCentavo(amount) };
  entries.unshift(entry);
  store.coins = sum(entries.map((one) => one.amount));
  return entry;
};

export const addCoins = (world: World, store: Store, movement: Movement) => move(world, store, movement);

export const payWithCoins = (world: World, store: Store, movement: Movement) => {
  if (toCentavo(movement.amount) > store.coins) {
    throw notPaid('Kulang ang Tokara mo.', "You don't have enough Tokara.");
  }
  return move(world, store, { ...movement, amount: -movement.amount });
};

/** For those who steer the world: the store has so many coins from now on. */
export const setCoins = (world: World, store: Store, coins: number) => {
  const amount = coins - store.coins;
  const title: Words = ['Inayos na balanse', 'Corrected balance'];
  if (toCentavo(amount)) move(world, store, { amount, group: coinGroups.topUp, title, details: '' });
};
