import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { ClaimedReward, StoreReward } from '@/contract/records/club';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { handleHoursPassed } from '@/rewards/storeRewards/rules/claimedReward';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn, sendWithRawAnswer } from '@/services/requests/sendSignedIn';

interface Coupons {
  providers?: readonly { name?: string; skus?: readonly StoreReward[] }[];
}

const { TRANSACTIONS, TRANSACTIONS_GET_ACTIVE } = restPaths.MY_REWARDS;

const storeId = () => String(keyValueStore.get(storageKeys.FMCG_STORE_ID));

const baseURL = envConfig.REWARDS_BASE_URL;

/** The store's current reward. Once the store has claimed it, `claimedReward` contains the code. */
export const getRewards = async (): Promise<StoreReward[]> => {
  handleHoursPassed();
  const path = `stores/${storeId()}/products/store-coupons`;
  const { data: coupons } = await sendSignedIn<Coupons | null>({ baseURL, path });
  const { name: provider, skus = [] } = coupons?.providers?.[0] ?? {};
  const reward = skus.find(({ isActive }) => isActive);
  if (!reward) return [];
  const params = { store_id: storeId(), sku: reward.id };
  // Don't use `sendSignedIn` here. If the store hasn't claimed the reward yet, the service reports an error, and
  // `sendSignedIn` would throw it.
  const { data: claim } = await sendWithRawAnswer<ClaimedReward | null>({
    baseURL,
    path: TRANSACTIONS_GET_ACTIVE,
    params,
  });
  return [{ ...reward, provider, claimedReward: isEmpty(claim.data) ? undefined : claim.data }];
};

/** Claims a reward. If the store claims it twice, the code is the same. */
export const claimReward = async (sku: StoreReward['id']) => {
  const params = { store_id: storeId(), sku };
  const { data } = await sendSignedIn<ClaimedReward | null>({
    requestType: 'POST',
    baseURL,
    path: TRANSACTIONS,
    params,
  });
  const claim = answered(data);
  answered(claim.coupon?.code || undefined);
  return claim;
};
