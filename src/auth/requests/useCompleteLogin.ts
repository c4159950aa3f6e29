import { dropMpinResetTokens } from '@/auth/state/mpinResetTokens';
import { forgetPhoneAnswers } from '@/auth/state/phoneStanding';
import { dropSignUpDraft } from '@/auth/state/signUpDraft';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getSession, sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { recordError } from '@/platform/vendors/crashReports';
import { ACTIVATE_APP } from '@/profile/requests/selfSignUpQueries';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { useCacheBigProfile } from './useCacheBigProfile';

interface Activated {
  response?: { appsUsed?: string[] | null } | null;
}

/** Reports to the service that the store has started to use this app. */
export const useActivateApp = ({ onCompleted }: { onCompleted?: () => void } = {}) => {
  const { queryData, loading } = useZTMutation<Activated>({
    query: ACTIVATE_APP,
    location: 'ACTIVATE_APP',
    onCompleted: ({ response }) => {
      if (response?.appsUsed?.includes(envConfig.X_APP_TYPE)) onCompleted?.();
    },
  });
  return { callActivateApp: () => queryData(), loading };
};

export interface SessionTokens {
  accessToken?: string | null;
  refreshToken?: string | null;
}

/** True if the answer has both tokens. If one were missing, the session would use an old token that is still stored. */
export const hasTokens = (answer?: SessionTokens | null): answer is SessionTokens =>
  Boolean(answer?.accessToken && answer.refreshToken);

const { MERCHANTS, PRODUCT_CATALOG, PROFILE_DETAILS, ACCCESS_TOKEN } = envConfig;

interface Login {
  tokens: SessionTokens;
  /** Sends the events for this kind of login. */
  report?: () => void;
  /** The values that the login stores on the device. */
  marks: readonly (readonly [key: string, value: string | boolean])[];
}

/** Finishes a sign-in. It removes data of the earlier sign-in, saves the new tokens and then loads the profile. */
export const useCompleteLogin = (onFailed: () => void) => {
  const { runGetBigProfile } = useCacheBigProfile(onFailed);
  const { callActivateApp } = useActivateApp({
    onCompleted: () => sessionOperations.storeIsDeviceExistsDetails(null, false, false),
  });
  return ({ tokens, report, marks }: Login) => {
    try {
      report?.();
      keyValueStore.multiRemove([MERCHANTS, PRODUCT_CATALOG, PROFILE_DETAILS, ACCCESS_TOKEN]);
      forgetPhoneAnswers(String(Object.fromEntries(marks)[storageKeys.CONTACT_NO] ?? ''));
      dropMpinResetTokens();
      dropSignUpDraft();
    } catch (error) {
      recordError(error);
    }
    saveTokens(tokens);
    keyValueStore.deleteItem(storageKeys.IS_SIGNED_IN_BY_AGENT);
    // If the app closes before the profile is loaded, `OTP_REFRESHED` makes the next start load it.
    keyValueStore.multiSet([...marks, [storageKeys.OTP_REFRESHED, 'TRUE']]);
    const { isStoreExists, isActivated } = getSession();
    if (isStoreExists && !isActivated) callActivateApp();
    runGetBigProfile();
  };
};
