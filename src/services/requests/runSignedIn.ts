import { endedSessions, getSession } from '@/core/session';
import { getAccessToken, getRefreshToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';
import { isGQLUnAuthenticated, isSuccess, isUnAuthorizedWithoutForbidden } from '@/core/values/statusTests';
import { readNetworkState } from '@/platform/device/network';
import { checkedFor } from '@/platform/links/sentOnce';
import { RequestFailure, toFailure } from './requestFailure';
import { sendGraphQL } from './sending/sendGraphQL';
import { askToSignIn, isOutage, renewalUnderWay, renewTokens } from './sending/signInRenewal';

const texts = createTexts({
  NOT_SENT: ['Hindi pa ito naipadala. Subukan ulit.', 'This was not sent yet. Please try again.'],
  NO_ANSWER: [
    'Walang sagot ang serbisyo. I-check muna kung natuloy bago mo ulitin.',
    'We got no answer. Check whether it went through before you try again.',
  ],
});

/** The sign-in has ended and couldn't be renewed, so the owner has to sign in again. */
export class SignInLost extends RequestFailure {
  /** False, because the service has refused only the sign-in, not the request itself. */
  override get isRefusal() {
    return false;
  }
}

/** The account has signed out since it sent the request, so nobody needs the answer. */
export class SignedOut extends SignInLost {}

/** True if a GraphQL service has refused the sign-in, in its answer or by the HTTP status. */
export const isSignInExpired = ({ graphQLErrors, status }: RequestFailure) =>
  isGQLUnAuthenticated(graphQLErrors) || isUnAuthorizedWithoutForbidden(status);

interface SignedInRequest<Answer> {
  send: () => Promise<Answer>;
  /** The request's name in reports. */
  location: string;
  /** True if a failure says that the sign-in has expired. */
  isExpired: (failure: RequestFailure) => boolean;
  onFailure?: (failure: RequestFailure) => void;
  /** True if the request moves money. The app then never sends it a second time by itself. */
  movesMoney?: boolean;
  /** True if the request carries the sign-in. Only then does its answer show whether the sign-in is valid. */
  isWithSignIn?: boolean;
  /** True if the request carries a code or an MPIN. The app never sends it a second time by itself, either. */
  isProof?: boolean;
  /** The request is about the device, so it doesn't matter who is signed in. */
  isOfDevice?: boolean;
}

const mostRuns = 3;

/**
 * The time when the back end last accepted the sign-in. For the next `checkedFor` milliseconds, the app doesn't check
 * it again.
 */
let acceptedAt = 0;

/** The time when a service last refused a store even with a new sign-in. For the next minute, no refusal renews it. */
let renewedInVainAt = 0;

/**
 * Sends a request. If the sign-in has expired, this renews the sign-in and sends the request again, up to three times
 * in all. A request that moves money or carries a code or an MPIN is sent only once.
 */
export const runSignedIn = async <Answer>(request: SignedInRequest<Answer>): Promise<Answer> => {
  const { send, location, isExpired, onFailure, movesMoney, isProof, isWithSignIn = true, isOfDevice } = request;
  const session = endedSessions();
  const { signIns } = getSession();
  /** Stops the request once its account has signed out. The next account must neither send it nor get its answer. */
  const stopOnceSignedOut = () => {
    if (!isOfDevice && session !== endedSessions()) throw new SignedOut({});
  };
  const isSentOnce = movesMoney || isProof;
  if (movesMoney) await checkBeforePayment();
  else if (isProof) {
    await checkSignIn().catch((failure) => {
      if (failure instanceof SignInLost) throw failure;
    });
  }
  const oldToken = getAccessToken();
  for (let run = 1; ; run++) {
    const renewal = renewalUnderWay();
    // Without a renewal, skip this `await`, because it would delay the request a lot at the start of the app.
    if (renewal) await renewal;
    stopOnceSignedOut();
    const token = isWithSignIn && getAccessToken();
    try {
      const answer = await send().finally(stopOnceSignedOut);
      if (token) acceptedAt = Date.now();
      return answer;
    } catch (error) {
      const failure = toFailure(error);
      onFailure?.(failure);
      if (movesMoney && isUnanswered(failure)) throw ofUnknownOutcome();
      if (!token || !isExpired(failure)) throw failure;
      // The service may have refused only this request, for example because the MPIN is wrong, or because the store has no
      // right to it. Then a new sign-in doesn't help, and the owner has to read the reason.
      const isForbidden = failure.status === envConfig.HTTP_STATUS_CODE_FORBIDDEN;
      const isRenewed = token !== oldToken;
      const isInVain = Math.abs(Date.now() - renewedInVainAt) < 60_000;
      const isUnclear = isProof || isRenewed || (isForbidden && (movesMoney || isInVain));
      // Other requests may have renewed the sign-in during each run, so the last run has to ask, too.
      const isToCheck = isUnclear && (getAccessToken() === token || run === mostRuns);
      if (isToCheck && !(await isSignInRefused().finally(stopOnceSignedOut))) {
        if (isForbidden && isRenewed) renewedInVainAt = Date.now();
        // Some services notice before others that a sign-in has expired, so the next payment gets a new one.
        if (movesMoney && !isProof) renewTokens().catch(() => {});
        throw failure;
      }
      acceptedAt = 0;
      const loseSignIn = () => {
        // If somebody has signed in after this request was started, don't ask for a sign-in again.
        if (signIns === getSession().signIns) askToSignIn(location);
        throw new SignInLost(failure);
      };
      if (run === mostRuns || !getRefreshToken()) loseSignIn();
      // Renew the tokens, unless another request has done so since this one was sent.
      if (getAccessToken() === token) {
        await renewTokens().catch((reason: RequestFailure) => {
          // If the renewal was refused, a request that is sent only once asks the owner to sign in now. Any other request
          // is sent again, and asks the owner only if it keeps failing.
          if (!isOutage(reason)) return isSentOnce && loseSignIn();
          if (!isSentOnce) throw networkFailure(envConfig.DEFAULT_NO_NETWORK_MESSAGE);
        });
      }
      if (isSentOnce) throw notSent(failure);
    }
  }
};

export const WHO_AM_I = `
  query whoAmI {
    response: get_auth_me { id }
  }
`;

const askWhoAmI = () => sendGraphQL({ query: WHO_AM_I, timeout: 5000 });

/** True if the back end refuses the sign-in itself, and not only one request. */
const isSignInRefused = () =>
  askWhoAmI().then(
    () => false,
    (error) => isSignInExpired(toFailure(error)),
  );

/** Renews an expired sign-in. A sign-in that the back end has just accepted isn't checked again. */
const checkSignIn = async () => {
  if (Math.abs(Date.now() - acceptedAt) < checkedFor) return;
  await runSignedIn({
    send: askWhoAmI,
    location: 'WHO_AM_I',
    isExpired: isSignInExpired,
  });
};

/** A failed payment isn't sent again, so this checks the connection and the sign-in first. */
const checkBeforePayment = async () => {
  if (!(await readNetworkState()).isConnected) throw networkFailure(envConfig.DEFAULT_NO_NETWORK_MESSAGE);
  await checkSignIn().catch((failure: RequestFailure) => {
    if (failure instanceof SignInLost) throw failure;
    if (isUnanswered(failure)) throw networkFailure(texts.NOT_SENT);
  });
};

/** HTTP statuses which show that the service hasn't answered. 502 and 504 come from a gateway. */
const unanswered: readonly (number | undefined)[] = [undefined, envConfig.HTTP_STATUS_CODE_TIMEOUT, 502, 504];
/**
 * True if the service hasn't answered. Even with a success status, a page such as a Wi-Fi login isn't the service's
 * answer.
 */
const isUnanswered = ({ networkError }: RequestFailure) =>
  networkError !== undefined && (unanswered.includes(networkError.statusCode) || isSuccess(networkError.statusCode));

const networkFailure = (message: string, statusCode?: number) =>
  new RequestFailure({ networkError: { message, statusCode, headers: {} } });

/**
 * The failure of a payment that got no answer. The message doesn't say that the payment has failed, because the owner
 * might then pay twice.
 */
const ofUnknownOutcome = () => networkFailure(texts.NO_ANSWER, envConfig.HTTP_STATUS_CODE_TIMEOUT);

const notSent = ({ graphQLErrors, networkError, status }: RequestFailure) =>
  new RequestFailure({
    graphQLErrors: graphQLErrors.map((error) => ({ ...error, message: texts.NOT_SENT })),
    networkError: networkError && { ...networkError, message: texts.NOT_SENT, result: undefined },
    status,
  });
