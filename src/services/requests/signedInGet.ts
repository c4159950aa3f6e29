import { isUnAuthorized } from '@/core/values/statusTests';
import { initiateAPI, isOwnService } from './initiateAPI';
import type { RequestFailure } from './requestFailure';
import { runSignedIn } from './runSignedIn';

export interface GetRequest {
  baseURL: string;
  path: string;
  params?: object;
}

/** A refusal by a service outside says nothing of the sign-in, which it never gets. */
export const isRestSignInExpired =
  (baseURL: string) =>
  ({ networkError }: RequestFailure) =>
    isOwnService(baseURL) && isUnAuthorized(networkError?.statusCode);

/** A GET with the user's sign-in, renewed when it has expired. */
export const signedInGet = <Data>({ baseURL, path, params }: GetRequest) =>
  runSignedIn({
    send: () => initiateAPI<Data>({ baseURL, path, params }),
    location: path,
    isExpired: isRestSignInExpired(baseURL),
  });
