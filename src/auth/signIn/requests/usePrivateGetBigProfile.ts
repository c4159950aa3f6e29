import { GET_BIG_PROFILE } from '@/auth/requests/authGraphqlDocuments';
import type { BigProfile } from '@/auth/requests/useCacheBigProfile';
import { applyProfile } from '@/auth/signIn/state/applyProfile';
import { clearProfile, saveAuthInfo } from '@/auth/state/profileCache';
import { texts } from '@/auth/texts';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { sessionOperations } from '@/core/session';
import { getWallets } from '@/profile/requests/userData';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { Toast } from '@/ui/overlays/Toast';
import { useGetLumoAuthMe } from './useGetLumoAuthMe';

/**
 * Gives the stored profile of a signed-in owner to the other parts of the app. If the id of the account or store is
 * missing, it signs the owner out.
 */
export const usePrivateCacheNativePreferences = (restoresSession: boolean) => {
  const { handleGetLumoAuthMe } = useGetLumoAuthMe();

  const handlePrivateCachingNativePreferences = () => {
    if (restoresSession) sessionOperations.bootAppCheckToken();
    if (!applyProfile()) return sessionOperations.signOut();
    handleGetLumoAuthMe();
    getWallets();
  };

  return { handlePrivateCachingNativePreferences };
};

/** Loads the profile of a signed-in owner again. If that fails, the session goes on, unless `onFailed` ends it. */
export const usePrivateGetBigProfile = (onFailed?: () => void) => {
  const { handlePrivateCachingNativePreferences } = usePrivateCacheNativePreferences(false);
  const { queryData, loading } = useZTLazyQuery<BigProfile>({
    query: GET_BIG_PROFILE,
    location: 'GET_BIG_PROFILE',
    onCompleted: ({ response }) =>
      saveAuthInfo({
        response,
        message: 'Message: No records found: Unauthorized access, please re-log in.',
        pushToSignIn: () => {
          keyValueStore.set(storageKeys.IS_STORE_APP_TRANSITION, 'true');
          nativeBridge.nativeSavePreferences({ is_store_app_transition: true });
          handlePrivateCachingNativePreferences();
        },
        handleErroStoringInCache: ({ toastMessage }) => {
          clearProfile();
          Toast({ message: toastMessage });
        },
      }),
    onError: ({ networkError, message, graphQLErrors }) => {
      if (networkError) return Toast({ message: `${texts.NETWORK_ERROR_MESSAGE} ${message}` });
      const reason = graphQLErrors[0]?.message || 'An error was occured during profile request';
      Toast({ message: `${texts.OTP_FAILED_CACHING_STATE} ${reason}` });
      onFailed?.();
    },
  });
  return { runGetBigProfile: () => queryData(), loading };
};
