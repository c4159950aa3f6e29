import type { ProfileUpgradeStatus } from '@/account/rules/profileUpgradeConstants';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_STORE_OTHER_INFO, IS_LEDRA_PROFILE_COMPLETE } from './storeProfileDocuments';

/** How the store stands with each thing that store credit asks for. */
export interface LedraRequirements {
  response?: Partial<
    Readonly<Record<'is_kyc_complete' | 'is_gps_complete' | 'is_photo_complete', ProfileUpgradeStatus>>
  > | null;
}

const requirementsBy = (query: string, location: string) => (onCompleted?: (answer: LedraRequirements) => void) => {
  // A screen without an answer goes on with what it has.
  const { queryData, loading } = useZTLazyQuery<LedraRequirements>({ query, location, onCompleted, onError: () => {} });
  return { getLedraProfileCompletionStatus: () => queryData(), loading };
};

export const useIsLedraProfileComplete = requirementsBy(IS_LEDRA_PROFILE_COMPLETE, 'IS_LEDRA_PROFILE_COMPLETE');
/** The answer holds requirements of other lists, too. */
export const useGetStoreOtherInfo = requirementsBy(GET_STORE_OTHER_INFO, 'GET_STORE_OTHER_INFO');
