import { storageKeys } from '@/contract/names/storageKeys';
import type { ClaimedReward } from '@/contract/records/club';
import { keyValueStore } from '@/core/keyValueStore';
import { getUtcTime } from '@/core/values/dates';

const key = storageKeys.CLAIMED_REWARD;
/** The owner can use a claimed reward for this many milliseconds. */
const lasts = 12 * 60 * 60 * 1000;

/** Stores the claim. If the service hasn't sent its time, the claim was made now. */
export const keepClaim = (claim: ClaimedReward) => {
  const claimed_at = claim.coupon?.claimed_at ?? claim.claimed_at ?? new Date().toISOString();
  keyValueStore.set(key, JSON.stringify({ ...claim, claimed_at }));
};

/** Deletes the stored claim if the owner can't use the reward any more. */
export const handleHoursPassed = () => {
  const { coupon, claimed_at } = keyValueStore.getJSONObject<ClaimedReward>(key);
  const age = Date.now() - getUtcTime(coupon?.claimed_at ?? claimed_at);
  if (!(age < lasts)) keyValueStore.deleteItem(key);
};
