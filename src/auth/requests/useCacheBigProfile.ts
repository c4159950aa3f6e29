import { signInTexts } from '@/auth/signInTexts';
import { saveAuthInfo } from '@/auth/state/profileCache';
import { texts } from '@/auth/texts';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProfileRecord } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { getSession, sessionOperations } from '@/core/session';
import { getAccessToken, getRefreshToken, saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { showAlert } from '@/platform/messages/alert';
import { keepStoredStore } from '@/profile/rules/storedStore';
import { SignedOut, SignInLost } from '@/services/requests/runSignedIn';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { Toast } from '@/ui/overlays/Toast';
import { GET_BIG_PROFILE } from './authGraphqlDocuments';

export interface BigProfile {
  response?: ProfileRecord | null;
}

const enterApp = (accessToken: string, isByAgent: boolean) => {
  if (isByAgent) {
    sessionOperations.setIsTovraAccountQRLoginSQ(true);
    sessionOperations.setIsTovraAccountQRLoginES(true);
  }
  keyValueStore.set(storageKeys.IS_STORE_APP_TRANSITION, 'true');
  nativeBridge.nativeSavePreferences({ is_store_app_transition: true });
  sessionOperations.signIn(accessToken);
};

/** Half a sign-in must not be taken for a session, now or at the next start. What was there before it waits on. */
const dropSignIn = () => {
  if (getSession().isSignout) sessionOperations.signOut();
  keyValueStore.multiRemove([envConfig.ACCCESS_TOKEN, envConfig.REFRESH_TOKEN]);
};

const otherFailure = 'OTP failed : caching state:';
const unknownReason = 'An error was occured during profile request';

/** The phone holds another account: nothing of it may meet the one that has just signed in. */
const leaveFormerAccount = () => {
  const tokens = { accessToken: getAccessToken(), refreshToken: getRefreshToken() };
  sessionOperations.signOut();
  saveTokens(tokens);
};

const keepStore = ({ store, fmcg_account_id }: ProfileRecord) => {
  const known = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
  if (known && fmcg_account_id !== known) leaveFormerAccount();
  // An answer may lack the store: that is no reason to forget a known one.
  if (store?.store_profile) keepStoredStore(store.store_profile);
};

/**
 * Loads and keeps the profile of whoever has just proved who they are, and signs them in. The proof is used up, so a
 * failed load can be tried again by itself; `onFailed` hears when the owner gives up.
 */
export const useCacheBigProfile = (onFailed?: () => void) => {
  const giveUp = () => {
    dropSignIn();
    onFailed?.();
  };
  const askForRoom = () =>
    showAlert(signInTexts.PHONE_IS_FULL, signInTexts.MAKE_ROOM, [{ text: appStrings.OK, onPress: giveUp }]);
  const askAgain = (title: string, reason: string) =>
    showAlert(title, reason, [
      { text: appStrings.CANCEL, onPress: giveUp },
      { text: appStrings.TRY_AGAIN, onPress: () => load() },
    ]);
  const { queryData, loading } = useZTLazyQuery<BigProfile>({
    query: GET_BIG_PROFILE,
    location: 'GET_BIG_PROFILE',
    onCompleted: ({ response }) => {
      // Without these it would sign its owner out again, and drop the cart that waits for them.
      if (!response?.fmcg_account_id || !response.fmcg_store_id) return askAgain(otherFailure, unknownReason);
      // Leaving a former account takes this mark away, too.
      const isByAgent = keyValueStore.get(storageKeys.IS_SIGNED_IN_BY_AGENT) === 'TRUE';
      keepStore(response);
      saveAuthInfo({
        response,
        setOtpRefresh: 'true',
        pushToSignIn: (accessToken) => enterApp(accessToken, isByAgent),
        handleErroStoringInCache: askForRoom,
      });
    },
    onError: ({ networkError, graphQLErrors }) => {
      if (networkError) askAgain('Network Error Message:', networkError.message);
      else askAgain(otherFailure, graphQLErrors[0]?.message || unknownReason);
    },
  });
  const load = async () => {
    const { error } = await queryData();
    // The new tokens are refused. No callback hears of it, and whoever has just signed in still waits.
    if (!(error instanceof SignInLost) || error instanceof SignedOut) return;
    Toast({ message: texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN });
    giveUp();
  };
  return { runGetBigProfile: () => (getAccessToken() ? load() : askForRoom()), loading };
};
