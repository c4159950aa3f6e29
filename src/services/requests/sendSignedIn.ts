import { isUnAuthorized } from '@/core/values/statusTests';
import { judgeAnswer } from './onRestAPICompleted';
import { runSignedIn } from './runSignedIn';
import { type APIRequest, initiateAPI, isOwnService } from './sending/initiateAPI';

/**
 * Sends a REST request with the owner's sign-in, and gives the whole answer with its headers. The caller has to check
 * whether the service has failed.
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
