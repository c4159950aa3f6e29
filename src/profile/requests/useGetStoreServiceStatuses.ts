import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreServiceStatuses } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { isActive, isBlocked, isInActive } from '@/profile/rules/storeStatus';
import { updateStoreServiceStatuses } from '@/profile/state/storeServiceStatusesSlice';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_STORE_SERVICE_STATUSES } from './storeProfileDocuments';

interface Answer {
  get_store_service_statuses?: StoreServiceStatuses | null;
}

const operation = { query: GET_STORE_SERVICE_STATUSES, location: 'GET_STORE_SERVICE_STATUSES' };

/** Stores the answer. An empty answer changes nothing and gives false. */
const keep = ({ get_store_service_statuses: statuses }: Answer) => {
  if (!statuses || isEmpty(statuses)) return false;
  // An answer without a count means that the store has no orders. Save 0, because screens take a missing count as "not
  // loaded yet".
  const { FMCG_COUNT = 0 } = statuses;
  dispatch(updateStoreServiceStatuses({ storeServiceStatuses: { ...statuses, FMCG_COUNT } }));
  const flag = (isSet: boolean) => (isSet ? '1' : '0');
  keyValueStore.multiSet([
    [storageKeys.IS_TELCO_ENABLED, flag(isActive(statuses.TELCO))],
    [storageKeys.IS_TELCO_BLOCKED, flag(isBlocked(statuses.TELCO))],
    [storageKeys.IS_TELCO_IN_ACTIVE, flag(isInActive(statuses.TELCO))],
    [storageKeys.ORDERS_COUNT, String(FMCG_COUNT)],
  ]);
  return true;
};

interface Callbacks {
  onGetStoreServiceStatusesCompleted?: () => unknown;
  onGetStoreServiceStatusesFailed?: (failure: RequestFailure) => unknown;
}

/** Loads the status of each of the store's services again. */
export const useGetStoreServiceStatuses = (callbacks: Callbacks = {}) => {
  const { queryData, loading } = useZTLazyQuery<Answer>({
    ...operation,
    onCompleted: (answer) => keep(answer) && callbacks.onGetStoreServiceStatusesCompleted?.(),
    onError: callbacks.onGetStoreServiceStatusesFailed,
  });
  return { getStoreServiceStatuses: () => queryData(), getStoreServiceStatusesLoading: loading };
};

/** The request that the app sends when it starts. If the request fails, `useLoadsAtStart` sends it again. */
export const getStoreServiceStatuses = () => runOperation<Answer>(operation).then(keep);
