import { login_methods_event } from '@/analytics/events/signIn';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getSession, sessionOperations } from '@/core/session';
import { getRefreshToken, saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { isUnAuthorized } from '@/core/values/statusTests';
import { RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { refreshDeviceIntelligence, storedDeviceIntelligence } from './refreshDeviceIntelligence';
import { sendGraphQL } from './sendGraphQL';

export const REFRESH_TOKEN = `
  mutation refreshToken($refreshToken: String, $deviceIntelligence: JSON) {
    response: refresh_token(refresh_token: $refreshToken, device_intelligence: $deviceIntelligence) {
      accessToken: access_token
      refreshToken: refresh_token
    }
  }
`;

interface Renewed {
  response: { accessToken?: string; refreshToken?: string } | null;
}

/** True if the service has refused to renew the sign-in. */
const isRefused = (failure: RequestFailure) => {
  if (failure.graphQLErrors.length) return refusalOf(failure) !== undefined;
  return failure.status === envConfig.HTTP_STATUS_CODE_BAD_REQUEST || isUnAuthorized(failure.status);
};

/** An answer without tokens may be a short fault of the service. If it also comes after the last try, it is a refusal. */
const withoutTokens = new RequestFailure({});

/**
 * True if the service could not check the sign-in, so the tokens may still be valid. After any other error, the owner
 * has to sign in again.
 */
export const isOutage = (failure: RequestFailure) => failure !== withoutTokens && !isRefused(failure);

/** Milliseconds before each further try during an outage. */
const pauses = [1000, 3000];

/**
 * Sends the request again during an outage, but not after a timeout, because the service may then have used the refresh
 * token already. That token works only once.
 */
const persist = <Answer>(request: () => Promise<Answer>, tries = 0): Promise<Answer> =>
  request().catch(async (failure: RequestFailure) => {
    const pause = pauses[tries];
    const isLate = failure.status === envConfig.HTTP_STATUS_CODE_TIMEOUT;
    if (!pause || isLate || isRefused(failure)) throw failure;
    await new Promise((resolve) => setTimeout(resolve, pause));
    return persist(request, tries + 1);
  });

const requestTokens = async () => {
  const refreshToken = getRefreshToken();
  await refreshDeviceIntelligence().catch(() => undefined);
  const variables = { refreshToken, deviceIntelligence: storedDeviceIntelligence() };
  const answer = await sendGraphQL<Renewed>({ query: REFRESH_TOKEN, variables });
  if (!answer.response) throw withoutTokens;
  // If the owner has signed out in the meantime, don't sign them in again.
  if (getRefreshToken() !== refreshToken) return answer;
  saveTokens(answer.response);
  if (answer.response.refreshToken) keyValueStore.set(storageKeys.IS_NEW_REFRESH_TOKEN, false);
  return answer;
};

let renewal: Promise<Renewed> | undefined;

/** Gets new tokens. A refresh token works only once, so all callers share one renewal. */
export const renewTokens = () => {
  renewal ??= persist(requestTokens).finally(() => {
    renewal = undefined;
  });
  return renewal;
};

/** Resolves when the current renewal has ended, even if it has failed. It is undefined if no renewal is running. */
export const renewalUnderWay = () => renewal?.catch(() => undefined);

/** Asks the owner to sign in again. Does nothing if the owner has signed out, or was already asked. */
export const askToSignIn = (failedAPI = '') => {
  const { isSignout, isTokenExpired } = getSession();
  if (isSignout || isTokenExpired) return;
  if (failedAPI) login_methods_event({ parameters: { failedAPI } });
  sessionOperations.setTokenExpired(true);
};
