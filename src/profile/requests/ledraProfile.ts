import type { ProfileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_STORE_OTHER_INFO } from './storeProfileDocuments';

/** The status of each requirement for store credit. */
export interface LedraRequirements {
  response?: Partial<
    Readonly<Record<'is_kyc_complete' | 'is_gps_complete' | 'is_photo_complete', ProfileUpgradeStatus>>
  > | null;
}

/** Loads information about the store. The app uses only the status of each requirement for store credit. */
export const useGetStoreOtherInfo = () => {
  const { queryData, loading } = useZTLazyQuery<LedraRequirements>({
    query: GET_STORE_OTHER_INFO,
    location: 'GET_STORE_OTHER_INFO',
  });
  return { getLedraProfileCompletionStatus: () => queryData(), loading };
};
