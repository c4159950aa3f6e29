import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { Store } from './store';
import type { World } from './world';

type FlagName = keyof typeof featureFlagKeys;

/** The feature flags that are off by default. All others are on. */
const off: readonly FlagName[] = [
  'LOW_IN_STOCK_VER_B',
  'TOKARA_WALKTHROUGH',
  'SIMPLIFY_ORDERING',
  'SIMPLIFY_BROWSING',
  'VIBER',
  'JOIN_FB_GROUP',
  'IS_HOMESCREEN_EXPANDED',
  'IS_LIKE_US_ON_FACEBOOK_ENABLE',
  'IS_PHYSICAL_QRPH_ENABLED',
  'IS_SMALL_ORDER_FEE_ENABLED',
  'IS_OWS_ENABLED',
  'IS_RESERVATION_MODEL_ENABLED',
  'IS_SAME_DAY_DELIVERY_ENABLED',
  'IS_NEXT_DAY_DELIVERY_ENABLED',
  'IS_FLEXIBLE_DELIVERY_DATES_ENABLED',
  'IS_PREMIUM_DELIVERY_ENABLED',
  'IS_SINGLE_MISSION_DELIVERY_ENABLED',
  'IS_BUY_REWORK_HOMESCREEN_ENABLED',
  'IS_LUNARO_STORE_ENABLED',
  'IS_BYPASS_SKU_AVAILABILITY',
  'IS_ATC_UPTRADE_ENABLED',
];

const usual = Object.fromEntries(
  Object.entries(featureFlagKeys).map(([name, key]) => [key, !off.includes(name as FlagName)]),
);

/** The feature flags of a store. If the world sets a flag, too, the world's value counts. */
export const flagsOf = (world: World, store?: Store): Record<string, boolean> => ({
  ...usual,
  ...store?.flags,
  ...world.flags,
});

export const hasFeature = (world: World, store: Store | undefined, name: FlagName) =>
  flagsOf(world, store)[featureFlagKeys[name]] === true;
