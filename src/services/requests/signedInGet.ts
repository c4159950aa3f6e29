import { isUnAuthorized } from '@/core/values/statusTests';
import { initiateAPI } from './initiateAPI';
import type { RequestFailure } from './requestFailure';
import { runSignedIn } from './runSignedIn';

export interface GetRequest {
  baseURL: string;
  path: string;
  params?: object;
}

export const isRestSignInExpired = ({ networkError }: RequestFailure) => isUnAuthorized(networkError?.statusCode);

/** A GET with the user's sign-in, renewed when it has expired. */
export const signedInGet = <Data>({ baseURL, path, params }: GetRequest) =>
  runSignedIn({
    send: () => initiateAPI<Data>({ baseURL, path, params }),
    location: path,
    isExpired: isRestSignInExpired,
  });
