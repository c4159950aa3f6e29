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
  /** In pesos, and always above 0. */
  amount: number;
  /** What the coins were used for. In the history, the owner can choose to see only one group. */
  group: string;
  title: Words | string;
  details: Words | string;
}

/** One entry in the history of a store's coins. `amount` is below 0 if the store has spent coins. */
export interface CoinEntry extends Movement {
  id: string;
  title: string;
  details: string;
  at: number;
  /** The number of the ticket, if the owner has reported a mistake in this entry. */
  ticketId?: string;
}

/** The title of the entry for the refund of a failed or cancelled payment. */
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

/** The entries of the last weeks. Each begins with its age in days. Most are sales to customers. */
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
 * All entries in a store's wallet, the newest first. Their sum is `store.coins`, so change the coins only by a new
 * entry.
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

/** For tests. Adds an entry to the history, so that the store has exactly this many coins. */
export const setCoins = (world: World, store: Store, coins: number) => {
  const amount = coins - store.coins;
  const title: Words = ['Inayos na balanse', 'Corrected balance'];
  if (toCentavo(amount)) move(world, store, { amount, group: coinGroups.topUp, title, details: '' });
};
