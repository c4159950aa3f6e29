import { isUnAuthorized } from '@/core/values/statusTests';
import { runSignedIn } from './runSignedIn';
import { type APIRequest, initiateAPI, isOwnService } from './sending/initiateAPI';

/** Sends a REST request of any kind with the user's sign-in, which is renewed when it has expired. */
export const sendSignedIn = <Data>(request: APIRequest, movesMoney = false) =>
  runSignedIn({
    send: () => initiateAPI<Data>(request),
    location: request.path,
    isWithSignIn: isOwnService(request.baseURL),
    isExpired: ({ networkError }) => isUnAuthorized(networkError?.statusCode),
    movesMoney,
  });
