import type { AuthorizationFlow } from '@/auth/rules/authorizationFlow';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { unauthorized } from '@/services/state/unauthorizedSlice';

interface UnauthorizedFlow {
  dispatch: (action: ReturnType<typeof unauthorized>) => unknown;
  unauthorizedFlow: AuthorizationFlow;
}

/** Stores why the owner has to verify their identity. The events of each step report this. */
export const setUnauthorizedFlow = ({ dispatch, unauthorizedFlow }: UnauthorizedFlow) =>
  dispatch(unauthorized({ flow: unauthorizedFlow }));

export const isSignupAllowed = () => envConfig.IS_SIGNUP_ALLOWED;

/**
 * True if the last login with a one-time code is older than the back end allows. Despite the function's name, the limit
 * is 30 days only if the back end sends no other number.
 * @public
 */
export const loginViaOTPExceeded30Days = () => {
  const verifiedAt = Number(keyValueStore.get(storageKeys.LAST_OTP_VERIFIED_TIME));
  const rule = keyValueStore.getJSONObject<{ enable: boolean; duration: number }>(storageKeys.FORCE_LOGIN_DATA);
  if (!verifiedAt || !rule.enable) return false;
  const limit = new Date();
  limit.setDate(limit.getDate() - (rule.duration ?? 30));
  return verifiedAt <= limit.getTime();
};

/**
 * The URL of the store's photo. It is the photo that was uploaded last or, if there is none, the one in the profile.
 */
export const getStorePhoto = () =>
  String(keyValueStore.get(storageKeys.STORE_PHOTO_PRESIGNED_URL)) ||
  (keyValueStore.getJSONObject<{ photo: string }>(storageKeys.STORE_PROFILE).photo ?? '');

/** @public */
export const hasStorePhoto = () => getStorePhoto() !== '';
