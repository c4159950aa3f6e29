import { sum, toCentavo } from '../money';
import type { Store } from '../store';
import { localDate } from '../time';
import type { World } from '../world';

interface Gift {
  pesos: number;
  /** The store at which the customer has used this gift, and when. */
  redeemed?: { by: string; at: number };
}

const monthOf = (moment: number) => localDate(moment).slice(0, 7);

/** How many pesos of these gifts the store may still give this month. */
export const leftThisMonth = (world: World, store: Store, limit: number, gifts: readonly Gift[]) => {
  const given = gifts.filter(
    ({ redeemed }) => redeemed?.by === store.username && monthOf(redeemed.at) === monthOf(world.now()),
  );
  return Math.max(0, toCentavo(limit - sum(given.map(({ pesos }) => pesos))));
};
