import { coinGroups } from '@/contract/coins';
import { PAYMENT_METHODS } from '@/contract/payments';
import { notPaid } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { sum, toCentavo } from '../money';
import { ordersOf } from '../orders/orders';
import { paidFor } from '../orders/runOut';
import type { Store } from '../store';
import { day } from '../time';
import { perStore, type World } from '../world';

export interface Movement {
  /** Pesos, above 0. */
  amount: number;
  /** What the coins were for. The history can be filtered by it. */
  group: string;
  title: Words | string;
  details: Words | string;
}

/** An entry in a store's coins, in its owner's language. If coins were spent, the amount is below 0. */
export interface CoinEntry extends Movement {
  id: string;
  title: string;
  details: string;
  at: number;
  /** The ticket, if the owner has reported this entry. */
  ticketId?: string;
}

/** The title for coins that come back after a payment has failed or was cancelled. */
export const refund: Words = ['Ibinalik na bayad', 'Refund'];

const bill: Words = ['Bayad sa bill', 'Bill payment'];
const byQR: Words = ['Bayad gamit ang QR', 'QR payment'];
const sold = [
  [-50, 'Load', 'Huni Regular 50'],
  [-1240, bill, 'Liwanag Electric'],
  [-99, 'Load', 'Sagap Data 99'],
  [-450, bill, "Neneng's Cable"],
  [-999, bill, 'Bilis "Fiber"'],
] as const;

/** Each entry begins with its age in days. Most are sales, some are top-ups, and two are customers who paid by QR. */
const usual = [
  ...Array.from({ length: 27 }, (_, index) => {
    if (index % 8 === 7) return [index + 1, 5000, coinGroups.topUp, 'Top up', 'GCash'] as const;
    const [amount, title, details] = sold[index % sold.length]!;
    return [index + 1, amount, coinGroups.services, title, details] as const;
  }),
  [28, 350, coinGroups.qr, byQR, 'Celia Domingo'],
  [29, 120, coinGroups.qr, byQR, 'Mang Tomas'],
] as const;

/**
 * All coins that a store has got and spent, the newest first. They add up to `store.coins`, which changes only with
 * them.
 */
export const coinEntriesOf = perStore((world, store): CoinEntry[] => {
  const entry = (at: number, amount: number, group: string, title: Words | string, details: string): CoinEntry => ({
    id: world.newId(),
    at,
    amount,
    group,
    title: inLanguage(world, title),
    details,
  });
  if (!store.orderCount)
    return store.coins ? [entry(world.startedAt, store.coins, coinGroups.topUp, 'Top up', '')] : [];
  const ordered = ordersOf(world, store).flatMap(({ id, placedAt, parcels }) =>
    parcels
      .filter(({ payment }) => payment.method === PAYMENT_METHODS.TOKARA)
      .map((parcel) => entry(placedAt, -paidFor(parcel), coinGroups.ordering, 'Order', id)),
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
    throw notPaid('Kulang ang Wallet mo.', "There isn't enough in your Wallet.");
  }
  return move(world, store, { ...movement, amount: -movement.amount });
};

/** Gives the store so many coins. Used by the control path. */
export const setCoins = (world: World, store: Store, coins: number) => {
  const amount = coins - store.coins;
  const title: Words = ['Inayos na balanse', 'Corrected balance'];
  if (toCentavo(amount)) move(world, store, { amount, group: coinGroups.topUp, title, details: '' });
};
