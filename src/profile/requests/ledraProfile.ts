import type { ProfileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_STORE_OTHER_INFO } from './storeProfileDocuments';

/** How the store stands with each thing that store credit asks for. */
export interface LedraRequirements {
  response?: Partial<
    Readonly<Record<'is_kyc_complete' | 'is_gps_complete' | 'is_photo_complete', ProfileUpgradeStatus>>
  > | null;
}

/** Asks for them when an application goes on. The answer holds requirements of other lists, too. */
export const useGetStoreOtherInfo = () => {
  const { queryData, loading } = useZTLazyQuery<LedraRequirements>({
    query: GET_STORE_OTHER_INFO,
    location: 'GET_STORE_OTHER_INFO',
  });
  return { getLedraProfileCompletionStatus: () => queryData(), loading };
};
