import { getAccessToken, getRefreshToken } from '@/core/session/tokens';
import { createTexts } from '@/core/texts';
import { RequestFailure } from './requestFailure';
import { askToSignIn, renewalUnderWay, renewTokens } from './signInRenewal';

const texts = createTexts({
  NOT_SENT: ['Hindi pa ito naipadala. Subukan ulit.', 'This was not sent yet. Please try again.'],
});

/** The sign-in has ended and couldn't be renewed: the owner is on the way to sign in again. */
export class SignInLost extends RequestFailure {}

interface SignedInRequest<Answer> {
  send: () => Promise<Answer>;
  /** The request's name in reports. */
  location: string;
  /** Whether a failure says that the sign-in has expired. */
  isExpired: (failure: RequestFailure) => boolean;
  onFailure?: (failure: RequestFailure) => void;
  /** A request that moves money leaves once for each time the owner asks for it. */
  movesMoney?: boolean;
}

const mostRuns = 3;

/** Sends a request. When the sign-in has expired, renews it and sends the same request again, up to three times. */
export const runSignedIn = async <Answer>(request: SignedInRequest<Answer>): Promise<Answer> => {
  const { send, location, isExpired, onFailure, movesMoney = false } = request;
  for (let run = 1; ; run++) {
    await renewalUnderWay();
    const token = getAccessToken();
    try {
      return await send();
    } catch (error) {
      const failure = error as RequestFailure;
      onFailure?.(failure);
      if (!token || !isExpired(failure)) throw failure;
      if (run === mostRuns || !getRefreshToken()) {
        askToSignIn(location);
        throw new SignInLost(failure);
      }
      // Another request may have renewed the tokens since this one left.
      if (getAccessToken() === token) await renewTokens().catch(() => undefined);
      if (movesMoney) throw notSent(failure);
    }
  }
};

const notSent = ({ graphQLErrors, networkError }: RequestFailure) =>
  new RequestFailure({
    graphQLErrors: graphQLErrors.map((error) => ({ ...error, message: texts.NOT_SENT })),
    networkError: networkError && { ...networkError, message: texts.NOT_SENT },
  });
