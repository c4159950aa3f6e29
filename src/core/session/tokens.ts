import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';

const { ACCCESS_TOKEN, REFRESH_TOKEN } = envConfig;

export const getAccessToken = () => String(keyValueStore.get(ACCCESS_TOKEN));
export const getRefreshToken = () => String(keyValueStore.get(REFRESH_TOKEN));

/** The access token, or an empty text if the sign-in has ended. */
export const getLiveAccessToken = () => {
  // An empty refresh token means that the sign-in has ended. If the phone has never stored a refresh token, the sign-in
  // can still be valid, because the app's first version didn't store one.
  const hasEnded = keyValueStore.keys().includes(REFRESH_TOKEN) && !getRefreshToken();
  return hasEnded ? '' : getAccessToken();
};

/** The value of an authorization header; empty without a token. */
export const getBearerAccessToken = (prefix = 'Bearer ', token = getAccessToken()) => (token ? prefix + token : '');

/** Saves the tokens of an answer. If one is missing, the stored one stays. */
export const saveTokens = (answer?: { accessToken?: string | null; refreshToken?: string | null } | null) => {
  if (answer?.accessToken) keyValueStore.set(ACCCESS_TOKEN, answer.accessToken);
  if (answer?.refreshToken) keyValueStore.set(REFRESH_TOKEN, answer.refreshToken);
};

export const resetToken = (key: string) => keyValueStore.set(key, '');
