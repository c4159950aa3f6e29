import { toSentNumber } from '@/auth/rules/sentNumber';
import { storageKeys } from '@/contract/names/storageKeys';
import type { FmcgProfile, ProfileRecord } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { getAccessToken } from '@/core/session/tokens';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { updateSavedStoreProfile } from '@/profile/rules/storedStore';

const { CONTACT_NO, FMCG_ACCOUNT_ID, FMCG_STORE_ID, COOKIE, FMCG_COOKIE, FMCG_JWT_TOKEN, USER_NAME } = storageKeys;

/**
 * Stores the fields that the app reads from a profile. The profile is JSON text. "{}" clears the fields, but keeps the
 * mobile number and the user name.
 */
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
  const isSameAccount = String(keyValueStore.get(FMCG_ACCOUNT_ID)) === profile.fmcg_account_id;
  keyValueStore.multiSet([
    // If the profile has no number, keep the one that the owner entered to sign in.
    [CONTACT_NO, toSentNumber(String(account?.store?.contact_no ?? ''))],
    // Requests that verify a payment or upload a photo contain this user name. So never keep the name of another
    // account.
    [USER_NAME, account?.username ?? (isSameAccount ? undefined : '')],
    [FMCG_ACCOUNT_ID, profile.fmcg_account_id ?? ''],
    [FMCG_STORE_ID, profile.fmcg_store_id ?? ''],
    [COOKIE, cookie.replace('PHPSESSID=', '')],
    [FMCG_COOKIE, cookie],
    [FMCG_JWT_TOKEN, profile.fmcg_token ?? ''],
  ]);
  const name = account?.store?.name;
  if (name && !keyValueStore.get(storageKeys.STORE_NAME)) updateSavedStoreProfile({ name });
};

export const clearProfile = () => {
  setProfile({ value: '{}' });
  keyValueStore.set(storageKeys.PROFILE, '{}');
};

interface AuthInfo {
  response?: ProfileRecord | null;
  /** If this is set, every failure is reported with this message. Otherwise, the message gives the reason. */
  message?: string;
  setOtpRefresh?: string;
  pushToSignIn?: (accessToken: string) => void;
  handleErroStoringInCache?: (failure: { toastMessage: string }) => void;
}

/**
 * Stores the profile of an owner who is signing in, and then continues the sign-in with `pushToSignIn`. If anything
 * fails, it calls `handleErroStoringInCache`.
 */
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
      // Delete the old value first, because a full phone can't store the new one. The old value would make the app wait
      // for the profile forever.
      keyValueStore.deleteItem(storageKeys.OTP_REFRESHED);
      keyValueStore.set(storageKeys.OTP_REFRESHED, 'FALSE');
    }
    pushToSignIn?.(accessToken);
  } catch {
    fail('Error processing cache');
  }
};
