import { sum, toCentavo } from '../money';
import type { Store } from '../store';
import { localDate } from '../time';
import type { World } from '../world';

/** A coupon or a promo code of a customer. */
interface Gift {
  pesos: number;
  /** `by` is the username of the store at which the customer has used the coupon or code. */
  redeemed?: { by: string; at: number };
}

const monthOf = (moment: number) => localDate(moment).slice(0, 7);

/** How many pesos the store may still give its customers this month. `limit` is the sum for a whole month. */
export const leftThisMonth = (world: World, store: Store, limit: number, gifts: readonly Gift[]) => {
  const given = gifts.filter(
    ({ redeemed }) => redeemed?.by === store.username && monthOf(redeemed.at) === monthOf(world.now()),
  );
  return Math.max(0, toCentavo(limit - sum(given.map(({ pesos }) => pesos))));
};
