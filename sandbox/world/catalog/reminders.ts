import type { Store } from '../store';
import { perStore, type World } from '../world';
import { packOf } from './products';

export interface Reminder {
  id: string;
  productId: string;
  name: string;
  askedAt: number;
}

/** The sold-out products of which a store wants to hear again. */
const remindersOf = perStore((): Reminder[] => []);

/** One for each product, however often it is asked for. */
export const remind = (world: World, store: Store, productId: string): Reminder | undefined => {
  const reminders = remindersOf(world, store);
  const known = reminders.find((one) => one.productId === productId);
  const pack = packOf(world, productId);
  if (known || !pack) return known;
  const reminder = { id: world.newId(), productId, name: pack.display_name, askedAt: world.now() };
  reminders.push(reminder);
  return reminder;
};

/** The products that are there again for a store that has asked; each comes once. */
export const takeReturnedProducts = (world: World, store: Store) => {
  const reminders = remindersOf(world, store);
  const due = reminders.filter(({ productId }) => packOf(world, productId)?.is_available);
  for (const one of due) reminders.splice(reminders.indexOf(one), 1);
  return due.flatMap(({ productId }) => packOf(world, productId) ?? []);
};
