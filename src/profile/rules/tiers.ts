import type { StoreTier } from '@/contract/records/profile';
import { PROFILE_UPGRADE_TIERS, TIER_NAMES, type TierName } from './accountUpgradeConstants';

const isTierName = (name?: string): name is TierName => Boolean(name && name in TIER_NAMES);

/** An unknown tier counts as bronze. */
export const tierNameOf = (tier?: StoreTier | null) => (isTierName(tier?.name) ? tier.name : TIER_NAMES.BRONZE);

/** The tier that the owner can ask for. Null if there is none, or if the store's own tier is unknown. */
export const nextTierOf = (tier?: StoreTier | null) =>
  isTierName(tier?.name) ? PROFILE_UPGRADE_TIERS[tier.name].next : null;
