import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';

const { ACCCESS_TOKEN, REFRESH_TOKEN } = envConfig;

export const getAccessToken = () => String(keyValueStore.get(ACCCESS_TOKEN));
export const getRefreshToken = () => String(keyValueStore.get(REFRESH_TOKEN));

/** The access token of a sign-in that goes on; none of one that has ended. */
export const getLiveAccessToken = () => {
  // A sign-in that has ended leaves an empty refresh token; an owner of the first version never had one.
  const hasEnded = keyValueStore.keys().includes(REFRESH_TOKEN) && !getRefreshToken();
  return hasEnded ? '' : getAccessToken();
};

/** The value of an authorization header; empty without a token. */
export const getBearerAccessToken = (prefix = 'Bearer ', token = getAccessToken()) => (token ? prefix + token : '');

/** Keeps the tokens that an answer brings. One that it lacks stays as it was. */
export const saveTokens = (answer?: { accessToken?: string | null; refreshToken?: string | null } | null) => {
  if (answer?.accessToken) keyValueStore.set(ACCCESS_TOKEN, answer.accessToken);
  if (answer?.refreshToken) keyValueStore.set(REFRESH_TOKEN, answer.refreshToken);
};

export const resetToken = (key: string) => keyValueStore.set(key, '');
