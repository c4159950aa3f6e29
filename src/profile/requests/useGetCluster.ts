import { storageKeys } from '@/contract/names/storageKeys';
import type { LoyaltyStatus } from '@/contract/records/loyalty';
import { keyValueStore } from '@/core/keyValueStore';
import { runOperation } from '@/services/requests/runOperation';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_CLUSTER } from './storeProfileDocuments';

interface Answer {
  response?: { store?: { tierProgress?: LoyaltyStatus | null } | null } | null;
}

const operation = { query: GET_CLUSTER, location: 'GET_CLUSTER' };

/** Saves the store's loyalty status on the phone. Returns false for an empty answer. */
const keep = ({ response }: Answer) => {
  const { tierProgress } = response?.store ?? {};
  if (tierProgress) keyValueStore.set(storageKeys.LOYALTY_STATUS, JSON.stringify(tierProgress));
  return Boolean(response);
};

/** Loads the store's loyalty status again. */
export const useGetCluster = () => {
  const { queryData } = useZTLazyQuery<Answer>({ ...operation, onCompleted: keep });
  return { getClusterDetails: () => queryData() };
};

/** Loads the store's loyalty status when the app starts. If the request fails, `useLoadsAtStart` sends it again. */
export const getClusterDetails = () => runOperation<Answer>(operation).then(keep);
