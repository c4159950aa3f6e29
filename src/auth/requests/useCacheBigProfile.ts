import { clearProfile, saveAuthInfo } from '@/auth/state/profileCache';
import type { ProfileRecord } from '@/contract/records/profile';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { navigate } from '@/core/navigation';
import { getSession, sessionOperations } from '@/core/session';
import { resetToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { useGoBack } from '@/core/useGoBack';
import { toJSONStringify } from '@/core/values/json';
import { showAlert } from '@/platform/alert';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_BIG_PROFILE } from './authGraphqlDocuments';

export interface BigProfile {
  response?: ProfileRecord | null;
}

const enterApp = (accessToken: string) => {
  keyValueStore.set(storageKeys.IS_STORE_APP_TRANSITION, 'true');
  nativeBridge.nativeSavePreferences({ is_store_app_transition: true });
  const { isTokenExpired } = getSession();
  sessionOperations.signIn(accessToken);
  if (!isTokenExpired) return;
  sessionOperations.setTokenExpired(false);
  navigate('App');
};

/** Loads and keeps the profile of whoever has just proved who they are, and signs them in. */
export const useCacheBigProfile = (onFailed?: () => void) => {
  const goBack = useGoBack();
  const { queryData, loading } = useZTLazyQuery<BigProfile>({
    query: GET_BIG_PROFILE,
    location: 'GET_BIG_PROFILE',
    onCompleted: ({ response }) => {
      keyValueStore.set(storageKeys.STORE_PROFILE, toJSONStringify(response?.store?.store_profile));
      saveAuthInfo({
        response,
        setOtpRefresh: 'true',
        pushToSignIn: enterApp,
        handleErroStoringInCache: () => {
          clearProfile();
          resetToken(envConfig.ACCCESS_TOKEN);
          goBack();
        },
      });
    },
    onError: ({ networkError, graphQLErrors }) => {
      if (networkError) return showAlert('Network Error Message:', networkError.message);
      const reason = graphQLErrors[0]?.message || 'An error was occured during profile request';
      showAlert('OTP failed : caching state:', reason);
      onFailed?.();
    },
  });
  return { runGetBigProfile: () => queryData(), loading };
};
