import { isUnAuthorized } from '@/core/values/statusTests';
import { judgeAnswer } from './onRestAPICompleted';
import { runSignedIn } from './runSignedIn';
import { type APIRequest, initiateAPI, isOwnService } from './sending/initiateAPI';

/**
 * Sends a REST request of any kind with the user's sign-in, which is renewed when it has expired. The answer may still
 * say that the service has failed: this is for who reads that, or the headers.
 */
export const sendUnjudged = <Data>(request: APIRequest, movesMoney = false) =>
  runSignedIn({
    send: () => initiateAPI<Data>(request),
    location: request.path,
    isWithSignIn: isOwnService(request.baseURL),
    isExpired: ({ networkError }) => isUnAuthorized(networkError?.statusCode),
    movesMoney,
  });

/** The same, with the answer's body alone. It throws also where the service says that it has failed. */
export const sendSignedIn = async <Data>(request: APIRequest, movesMoney?: boolean) =>
  judgeAnswer(await sendUnjudged<Data>(request, movesMoney)).data;
