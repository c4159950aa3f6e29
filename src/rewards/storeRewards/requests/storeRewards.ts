import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { ClaimedReward, StoreReward } from '@/contract/records/club';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { judgeAnswer } from '@/services/requests/onRestAPICompleted';
import { answered } from '@/services/requests/requestFailure';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface Coupons {
  providers?: readonly { name?: string; skus?: readonly StoreReward[] }[];
}

const { TRANSACTIONS, TRANSACTIONS_GET_ACTIVE } = restPaths.MY_REWARDS;

const storeId = () => String(keyValueStore.get(storageKeys.FMCG_STORE_ID));

const send = <Data>(requestType: 'GET' | 'POST', path: string, params?: APIRequest['params']) =>
  sendSignedIn<Data>({ requestType, baseURL: envConfig.REWARDS_BASE_URL, path, params });

/** The reward that is on offer to the store, with its claim of it. */
export const getRewards = async (): Promise<StoreReward[]> => {
  const answer = await send<Coupons | null>('GET', `stores/${storeId()}/products/store-coupons`);
  const { data: coupons } = judgeAnswer(answer).data;
  const { name: provider, skus = [] } = coupons?.providers?.[0] ?? {};
  const reward = skus.find(({ isActive }) => isActive);
  if (!reward) return [];
  const of = { store_id: storeId(), sku: reward.id };
  // Where the service says no, there is no claim.
  const { data: claim } = await send<ClaimedReward | null>('GET', TRANSACTIONS_GET_ACTIVE, of);
  return [{ ...reward, provider, claimedReward: claim.data }];
};

/** Claims a reward. One that is claimed already gives the same code. */
export const claimReward = async (sku: StoreReward['id']) => {
  const answer = await send<ClaimedReward | null>('POST', TRANSACTIONS, { store_id: storeId(), sku });
  const claim = answered(judgeAnswer(answer).data.data);
  answered(claim.coupon?.code || undefined);
  return claim;
};
