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
import { saveStoreProfile } from '@/profile/rules/storedStore';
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

/**
 * Deletes the new tokens if the sign-in can't be finished. If the owner was signed out before, this also deletes the
 * account's data. If the earlier session had only expired, the data stays.
 */
const dropSignIn = () => {
  if (getSession().isSignout) sessionOperations.signOut();
  keyValueStore.multiRemove([envConfig.ACCCESS_TOKEN, envConfig.REFRESH_TOKEN]);
};

const otherFailure = 'OTP failed : caching state:';
const unknownReason = 'An error was occured during profile request';

/** Removes the data of the account that was on the phone before, but keeps the new tokens. */
const leaveFormerAccount = () => {
  const tokens = { accessToken: getAccessToken(), refreshToken: getRefreshToken() };
  sessionOperations.signOut();
  saveTokens(tokens);
};

const keepStore = ({ store, fmcg_account_id }: ProfileRecord) => {
  // Earlier versions may have stored the id as a number.
  const known = String(keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID));
  if (known && fmcg_account_id !== known) leaveFormerAccount();
  // If the answer has no store profile, keep the one that the phone has saved.
  if (store?.store_profile) saveStoreProfile(store.store_profile);
};

/**
 * Loads the profile of an owner whose identity was just verified, and signs the owner in. After a failure, the owner
 * can load the profile again without a new code. `onFailed` runs if the owner gives up.
 */
export const useCacheBigProfile = (onFailed?: () => void) => {
  const giveUp = () => {
    dropSignIn();
    onFailed?.();
  };
  const askForRoom = () =>
    showAlert(signInTexts.PHONE_IS_FULL, signInTexts.MAKE_ROOM, [{ text: appStrings.OK, onPress: giveUp }], giveUp);
  const askAgain = (title: string, reason: string) => {
    const cancel = { text: appStrings.CANCEL, onPress: giveUp };
    showAlert(title, reason, [cancel, { text: appStrings.TRY_AGAIN, onPress: () => load() }], giveUp);
  };
  const { queryData, loading } = useZTLazyQuery<BigProfile>({
    query: GET_BIG_PROFILE,
    location: 'GET_BIG_PROFILE',
    onCompleted: ({ response }) => {
      // If an id is missing, offer another try. Going on would sign the owner out and delete the stored cart.
      if (!response?.fmcg_account_id || !response.fmcg_store_id) return askAgain(otherFailure, unknownReason);
      // Read this value before calling `keepStore`, because `keepStore` may delete it.
      const isByAgent = keyValueStore.get(storageKeys.IS_SIGNED_IN_BY_AGENT) === 'TRUE';
      keepStore(response);
      saveAuthInfo({
        response,
        setOtpRefresh: 'true',
        pushToSignIn: (accessToken) => enterApp(accessToken, isByAgent),
        handleErroStoringInCache: askForRoom,
      });
    },
    onError: ({ networkError, message, graphQLErrors }) => {
      if (networkError) askAgain('Network Error Message:', message);
      else askAgain(otherFailure, graphQLErrors[0]?.message || unknownReason);
    },
  });
  const load = async () => {
    const { error } = await queryData();
    // If the service refuses the new tokens, `onError` doesn't run. So tell the owner here.
    if (!(error instanceof SignInLost) || error instanceof SignedOut) return;
    Toast({ message: texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN });
    giveUp();
  };
  return { runGetBigProfile: () => (getAccessToken() ? load() : askForRoom()), loading };
};
