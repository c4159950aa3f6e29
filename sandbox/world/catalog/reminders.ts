import type { Store } from '../store';
import { perStore, type World } from '../world';
import { packOf } from './products';

export interface Reminder {
  id: string;
  productId: string;
  name: string;
  askedAt: number;
}

/** The products about which a store wants a message as soon as they are back in stock. */
const remindersOf = perStore((): Reminder[] => []);

/** Remembers that a store wants a message about this product. A second request for the same product changes nothing. */
export const remind = (world: World, store: Store, productId: string): Reminder | undefined => {
  const reminders = remindersOf(world, store);
  const known = reminders.find((one) => one.productId === productId);
  const pack = packOf(world, productId);
  if (known || !pack) return known;
  const reminder = { id: world.newId(), productId, name: pack.display_name, askedAt: world.now() };
  reminders.push(reminder);
  return reminder;
};

/**
 * Returns the products that are back in stock, and removes their reminders, so that the store gets only one message for
 * each.
 */
export const takeReturnedProducts = (world: World, store: Store) => {
  const reminders = remindersOf(world, store);
  const due = reminders.filter(({ productId }) => packOf(world, productId)?.is_available);
  for (const one of due) reminders.splice(reminders.indexOf(one), 1);
  return due.flatMap(({ productId }) => packOf(world, productId) ?? []);
};
