import { storageKeys } from '@/contract/names/storageKeys';
import type { FmcgProfile, ProfileRecord } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { getAccessToken } from '@/core/session/tokens';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { changeStoredStore } from '@/profile/rules/storedStore';

const { CONTACT_NO, FMCG_ACCOUNT_ID, FMCG_STORE_ID, COOKIE, FMCG_COOKIE, FMCG_JWT_TOKEN, USER_NAME } = storageKeys;

/** Stores the single fields that are read from a profile, given as JSON text. "{}" clears them, but for the number. */
export const setProfile = ({ value }: { value: string }) => {
  if (value === '{}') {
    keyValueStore.multiSet(
      [FMCG_ACCOUNT_ID, FMCG_STORE_ID, COOKIE, FMCG_COOKIE, FMCG_JWT_TOKEN].map((key) => [key, '']),
    );
    return;
  }
  const profile = parseJSONObjectString<ProfileRecord>(value);
  const { account } = parseJSONObjectString<FmcgProfile>(profile.fmcg_profile);
  const cookie = profile.fmcg_cookie ?? '';
  const isSameAccount = keyValueStore.get(FMCG_ACCOUNT_ID) === profile.fmcg_account_id;
  keyValueStore.multiSet([
    // Where it is missing, the one that was entered to sign in stays.
    [CONTACT_NO, account?.store?.contact_no],
    // Whoever proves a payment or uploads a photo names the store by it: never by that of another account.
    [USER_NAME, account?.username ?? (isSameAccount ? undefined : '')],
    [FMCG_ACCOUNT_ID, profile.fmcg_account_id ?? ''],
    [FMCG_STORE_ID, profile.fmcg_store_id ?? ''],
    [COOKIE, cookie.replace('PHPSESSID=', '')],
    [FMCG_COOKIE, cookie],
    [FMCG_JWT_TOKEN, profile.fmcg_token ?? ''],
  ]);
  const name = account?.store?.name;
  if (name && !keyValueStore.get(storageKeys.STORE_NAME)) changeStoredStore({ name });
};

export const clearProfile = () => {
  setProfile({ value: '{}' });
  keyValueStore.set(storageKeys.PROFILE, '{}');
};

interface AuthInfo {
  response?: ProfileRecord | null;
  /** Takes the place of every text of this function's own. */
  message?: string;
  setOtpRefresh?: string;
  pushToSignIn?: (accessToken: string) => void;
  handleErroStoringInCache?: (failure: { toastMessage: string }) => void;
}

/** Keeps the profile of whoever signs in, then goes on to the sign-in. Every failure is told to one callback. */
export const saveAuthInfo = ({
  response,
  message = '',
  setOtpRefresh = 'false',
  pushToSignIn,
  handleErroStoringInCache,
}: AuthInfo) => {
  const fail = (reason: string) =>
    handleErroStoringInCache?.({ toastMessage: message || `Upgrade caching: ${reason}` });
  if (!response) return fail('response undefined');
  try {
    const value = JSON.stringify(response);
    const accessToken = getAccessToken();
    keyValueStore.set(storageKeys.PROFILE, value);
    if (keyValueStore.get(storageKeys.PROFILE) !== value) return fail('No room on the device');
    setProfile({ value });
    if (!accessToken) return fail('No access token saved');
    if (!isEmpty(setOtpRefresh)) {
      // A full phone would keep the old value, and wait for the profile for ever.
      keyValueStore.deleteItem(storageKeys.OTP_REFRESHED);
      keyValueStore.set(storageKeys.OTP_REFRESHED, 'FALSE');
    }
    pushToSignIn?.(accessToken);
  } catch {
    fail('Error processing cache');
  }
};
