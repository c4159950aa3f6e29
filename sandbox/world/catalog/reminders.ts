import type { Store } from '../store';
import { perStore, type World } from '../world';
import { packOf } from './products';

export interface Reminder {
  id: string;
  productId: string;
  name: string;
  askedAt: number;
}

/** The sold-out products for which a store has asked for a reminder. */
const remindersOf = perStore((): Reminder[] => []);

/** Notes a reminder. Each product has only one, even if the store asks again. */
export const remind = (world: World, store: Store, productId: string): Reminder | undefined => {
  const reminders = remindersOf(world, store);
  const known = reminders.find((one) => one.productId === productId);
  const pack = packOf(world, productId);
  if (known || !pack) return known;
  const reminder = { id: world.newId(), productId, name: pack.display_name, askedAt: world.now() };
  reminders.push(reminder);
  return reminder;
};

/** The products that are back in stock and for which the store has asked for a reminder. Each is returned only once. */
export const takeReturnedProducts = (world: World, store: Store) => {
  const reminders = remindersOf(world, store);
  const due = reminders.filter(({ productId }) => packOf(world, productId)?.is_available);
  for (const one of due) reminders.splice(reminders.indexOf(one), 1);
  return due.flatMap(({ productId }) => packOf(world, productId) ?? []);
};
