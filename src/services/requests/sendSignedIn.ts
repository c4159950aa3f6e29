import { isUnAuthorized } from '@/core/values/statusTests';
import { judgeAnswer } from './onRestAPICompleted';
import { runSignedIn } from './runSignedIn';
import { type APIRequest, initiateAPI, isOwnService } from './sending/initiateAPI';

/**
 * Sends a REST request of any kind with the owner's sign-in, and renews the sign-in if it has expired. The answer may
 * still say that the service has failed, so the caller has to check this. Use it if you also need the headers.
 */
export const sendWithRawAnswer = <Data>(request: APIRequest, movesMoney = false) =>
  runSignedIn({
    send: () => initiateAPI<Data>(request),
    location: request.path,
    isWithSignIn: isOwnService(request.baseURL),
    isExpired: ({ networkError }) => isUnAuthorized(networkError?.statusCode),
    movesMoney,
  });

/** Like `sendWithRawAnswer`, but gives only the answer's body. It also throws if the service says that it has failed. */
export const sendSignedIn = async <Data>(request: APIRequest, movesMoney?: boolean) =>
  judgeAnswer(await sendWithRawAnswer<Data>(request, movesMoney)).data;
