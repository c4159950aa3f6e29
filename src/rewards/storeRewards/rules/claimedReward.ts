import { storageKeys } from '@/contract/names/storageKeys';
import type { ClaimedReward } from '@/contract/records/club';
import { keyValueStore } from '@/core/keyValueStore';
import { getUtcTime } from '@/core/values/dates';

const key = storageKeys.CLAIMED_REWARD;
/** The owner can use a claimed reward for this many milliseconds. */
const lasts = 12 * 60 * 60 * 1000;

export const keepClaim = (claim: ClaimedReward) => keyValueStore.set(key, JSON.stringify(claim));

/** Deletes the stored claim if the owner can't use the reward any more. */
export const handleHoursPassed = () => {
  const { coupon, claimed_at } = keyValueStore.getJSONObject<ClaimedReward>(key);
  const claimedAt = getUtcTime(coupon?.claimed_at ?? claimed_at);
  if (Date.now() - claimedAt >= lasts) keyValueStore.deleteItem(key);
};
