import { endedSessions, getSession } from '@/core/session';
import { getAccessToken, getRefreshToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';
import { isGQLUnAuthenticated, isSuccess } from '@/core/values/statusTests';
import { readNetworkState } from '@/platform/device/network';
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

/** The sign-in has ended and couldn't be renewed: the owner is on the way to sign in again. */
export class SignInLost extends RequestFailure {
  /** What was asked for has been judged by nobody. */
  override get isRefusal() {
    return false;
  }
}

/** The account that has asked has signed out since: the outcome is nobody's. */
export class SignedOut extends SignInLost {}

interface SignedInRequest<Answer> {
  send: () => Promise<Answer>;
  /** The request's name in reports. */
  location: string;
  /** Whether a failure says that the sign-in has expired. */
  isExpired: (failure: RequestFailure) => boolean;
  onFailure?: (failure: RequestFailure) => void;
  /** A request that moves money leaves once for each time the owner asks for it. */
  movesMoney?: boolean;
  /** Whether it carries the sign-in, so that its answer tells something of it. */
  isWithSignIn?: boolean;
  /** What it asks is about the device, whoever is signed in. */
  isOfDevice?: boolean;
}

const mostRuns = 3;

/** When the back end last accepted the sign-in, and for how many milliseconds that is taken for granted. */
let acceptedAt = 0;
const trusted = 30_000;

/** Sends a request. When the sign-in has expired, renews it and sends the same request again, up to three times. */
export const runSignedIn = async <Answer>(request: SignedInRequest<Answer>): Promise<Answer> => {
  const { send, location, isExpired, onFailure, movesMoney, isWithSignIn = true, isOfDevice } = request;
  const session = endedSessions();
  const { signIns } = getSession();
  /** What one account has asked for is not done, or paid, by the next, and doesn't reach it. */
  const stopOnceSignedOut = () => {
    if (!isOfDevice && session !== endedSessions()) throw new SignedOut({});
  };
  if (movesMoney) await clearTheWay();
  for (let run = 1; ; run++) {
    const renewal = renewalUnderWay();
    // Even a wait for nothing would hold the request back until the page has done all else, at the start the longest.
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
      acceptedAt = 0;
      const loseSignIn = () => {
        // Whoever has signed in since isn't asked for it once more.
        if (signIns === getSession().signIns) askToSignIn(location);
        throw new SignInLost(failure);
      };
      if (run === mostRuns || !getRefreshToken()) loseSignIn();
      // Another request may have renewed the tokens since this one left.
      if (getAccessToken() === token) {
        await renewTokens().catch((reason: RequestFailure) => {
          // A payment isn't sent again here, so the owner would try in vain until she signs in.
          if (!isOutage(reason)) return movesMoney && loseSignIn();
          if (!movesMoney) throw networkFailure(envConfig.DEFAULT_NO_NETWORK_MESSAGE);
        });
      }
      if (movesMoney) throw notSent(failure);
    }
  }
};

export const WHO_AM_I = `
  query whoAmI {
    response: get_auth_me { id }
  }
`;

/** A payment isn't repeated, so it leaves only with a connection and, after a pause, a sign-in known to be good. */
const clearTheWay = async () => {
  if (!(await readNetworkState()).isConnected) throw networkFailure(envConfig.DEFAULT_NO_NETWORK_MESSAGE);
  if (Math.abs(Date.now() - acceptedAt) < trusted) return;
  await runSignedIn({
    send: () => sendGraphQL({ query: WHO_AM_I, timeout: 5000 }),
    location: 'WHO_AM_I',
    isExpired: ({ graphQLErrors }) => isGQLUnAuthenticated(graphQLErrors),
  }).catch((failure: RequestFailure) => {
    if (failure instanceof SignInLost) throw failure;
    if (isUnanswered(failure)) throw networkFailure(texts.NOT_SENT);
  });
};

/** The last two come from a gateway that got no answer of the service behind it. */
const unanswered: readonly (number | undefined)[] = [undefined, envConfig.HTTP_STATUS_CODE_TIMEOUT, 502, 504];
/** A success that can't be read is a page which somebody between has put in the place of the answer. */
const isUnanswered = ({ networkError }: RequestFailure) =>
  networkError !== undefined && (unanswered.includes(networkError.statusCode) || isSuccess(networkError.statusCode));

const networkFailure = (message: string, statusCode?: number) =>
  new RequestFailure({ networkError: { message, statusCode, headers: {} } });

/** The payment may have been made although its answer is lost: told as a failure, it would be made again. */
const ofUnknownOutcome = () => networkFailure(texts.NO_ANSWER, envConfig.HTTP_STATUS_CODE_TIMEOUT);

const notSent = ({ graphQLErrors, networkError }: RequestFailure) =>
  new RequestFailure({
    graphQLErrors: graphQLErrors.map((error) => ({ ...error, message: texts.NOT_SENT })),
    networkError: networkError && { ...networkError, message: texts.NOT_SENT, result: undefined },
  });
