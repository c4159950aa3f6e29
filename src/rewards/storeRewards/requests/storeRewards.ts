import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { ClaimedReward, StoreReward } from '@/contract/records/club';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { handleHoursPassed } from '@/rewards/storeRewards/rules/claimedReward';
import { answered, noneIfRefused } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface Coupons {
  providers?: readonly { name?: string; skus?: readonly StoreReward[] }[];
}

const { TRANSACTIONS, TRANSACTIONS_GET_ACTIVE } = restPaths.MY_REWARDS;

const storeId = () => String(keyValueStore.get(storageKeys.FMCG_STORE_ID));

const baseURL = envConfig.REWARDS_BASE_URL;

/** The store's claim of a reward, or nothing if the store hasn't claimed it yet. */
const findClaim = async (sku: StoreReward['id']) => {
  const request = { baseURL, path: TRANSACTIONS_GET_ACTIVE, params: { store_id: storeId(), sku } };
  const answer = await sendSignedIn<ClaimedReward>(request).catch(noneIfRefused);
  return isEmpty(answer?.data) ? undefined : answer?.data;
};

/** The store's current reward. Once the store has claimed it, `claimedReward` contains the code. */
export const getRewards = async (): Promise<StoreReward[]> => {
  handleHoursPassed();
  const path = `stores/${storeId()}/products/store-coupons`;
  const { data: coupons } = await sendSignedIn<Coupons | null>({ baseURL, path });
  const { name: provider, skus = [] } = coupons?.providers?.[0] ?? {};
  const reward = skus.find(({ isActive }) => isActive);
  if (!reward) return [];
  return [{ ...reward, provider, claimedReward: await findClaim(reward.id) }];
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
  // Without the code, the store can't use the reward. So look the claim up if the answer lacks the code.
  const claim = answered(data?.coupon?.code ? data : await findClaim(sku));
  answered(claim.coupon?.code || undefined);
  return claim;
};
