import { inLanguage } from '../../settings';
import { linkTo } from '../catalog/tools/tool';
import { tierPointsOf } from '../missions/progress';
import type { Store } from '../store';
import { addMonths, longDate, startOfDay } from '../time';
import type { World } from '../world';

const tiers = { BRONZE: 'Bronze', SILVER: 'Silver', GOLD: 'Gold' } as const;
const nextTiers = { BRONZE: 'SILVER', SILVER: 'GOLD', GOLD: undefined } as const;

/** The loyalty tier of a store, and its points for the next tier. */
export const loyaltyOf = (world: World, store: Store) => {
  const next = nextTiers[store.tier];
  const { target, earned } = tierPointsOf(world, store);
  return {
    id: store.storeId,
    targetPoints: target,
    earnedPoints: earned,
    refreshDate: longDate(addMonths(startOfDay(world.now()), 1)),
    tier: {
      name: tiers[store.tier],
      code: store.tier,
      main_label: next
        ? inLanguage(world, [
            `Tapusin ang missions para maging ${tiers[next]}`,
            `Complete missions to reach ${tiers[next]}`,
          ])
        : inLanguage(world, ['Tapusin ang missions para manatiling Gold', 'Complete missions to stay Gold']),
      reward_redirect: linkTo('insurance'),
      reward_button_label: inLanguage(world, ['Tingnan ang insurance ko', 'See my insurance']),
      next_tier: next && { name: tiers[next], code: next },
    },
  };
};
