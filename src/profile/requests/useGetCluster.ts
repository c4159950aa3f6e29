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

/** A standing that the service can't tell stays as it was. An empty answer gives false. */
const keep = ({ response }: Answer) => {
  const { tierProgress } = response?.store ?? {};
  if (tierProgress) keyValueStore.set(storageKeys.LOYALTY_STATUS, JSON.stringify(tierProgress));
  return Boolean(response);
};

/** Reads anew where the store stands in the loyalty programme. */
export const useGetCluster = () => {
  const { queryData } = useZTLazyQuery<Answer>({ ...operation, onCompleted: keep });
  return { getClusterDetails: () => queryData() };
};

/** The same for the start, which tries again what fails. */
export const getClusterDetails = () => runOperation<Answer>(operation).then(keep);
