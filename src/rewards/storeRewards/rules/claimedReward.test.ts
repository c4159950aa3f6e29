import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getRewards } from '@/rewards/storeRewards/requests/storeRewards';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { keepClaim } from './claimedReward';

const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

test.each([
  ['11 hours and 59 minutes ago', { coupon: { claimed_at: ago(719) } }, true],
  ['12 hours and a minute ago', { coupon: { claimed_at: ago(721) } }, false],
  ['long ago, without a coupon', { claimed_at: ago(9000) }, false],
  ['long ago, but its coupon just now', { claimed_at: ago(9000), coupon: { claimed_at: ago(1) } }, true],
  ['just now, without a time', { coupon: { code: 'WIFI' } }, true],
  ['at a time that can’t be read', { claimed_at: '12 noon' }, false],
])('a reward that was claimed %s', async (_, claim, isKept) => {
  keepClaim(claim);
  fakeBackEnd(() => ({ body: {} }));
  await getRewards();
  expect(keyValueStore.get(storageKeys.CLAIMED_REWARD) !== '').toBe(isKept);
});
