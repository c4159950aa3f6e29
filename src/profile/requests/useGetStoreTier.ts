import type { StoreTier } from '@/contract/records/profile';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { updateTierDetails } from '@/profile/state/upgradeProfileSlice';
import { runOperation } from '@/services/requests/runOperation';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { Toast } from '@/ui/overlays/Toast';
import { GET_STORE_TIER } from './storeProfileDocuments';

interface Answer {
  store_get_tier?: StoreTier | null;
}

const operation = { query: GET_STORE_TIER, location: 'GET_STORE_TIER' };

/** Stores the answer. An empty answer changes nothing and gives false. */
const keep = ({ store_get_tier: tier }: Answer) => {
  // The service may write the code as a number.
  if (tier) dispatch(updateTierDetails({ ...tier, code: String(tier.code) }));
  return Boolean(tier);
};

/** Loads the store's tier again, in builds that have tiers. */
export const useGetStoreTier = ({ onCompleted }: { onCompleted?: (tier?: StoreTier) => unknown } = {}) => {
  const { queryData, loading } = useZTLazyQuery<Answer>({
    ...operation,
    onCompleted: (answer) => {
      keep(answer);
      return onCompleted?.(answer.store_get_tier ?? undefined);
    },
    onError: ({ message }) => Toast({ message, isShort: false }),
  });
  return { getStoreTier: async () => (envConfig.IS_TIERS_DISABLED ? undefined : queryData()), loading };
};

/**
 * The request that the app sends when it starts. If it fails, there is no error message, and `useLoadsAtStart` sends it
 * again.
 */
export const getStoreTier = async () => envConfig.IS_TIERS_DISABLED || runOperation<Answer>(operation).then(keep);
