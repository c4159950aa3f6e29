import { isEmpty } from '@/core/values/isEmpty';
import { isUnAuthorized } from '@/core/values/statusTests';
import { toFailure } from '@/services/requests/requestFailure';
import { SignedOut } from '@/services/requests/runSignedIn';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import type { APIRequest } from './initiateAPI';
import type { RestBody } from './sendRest';

interface NonEServicesGetRequest<Data> extends Pick<APIRequest, 'baseURL' | 'path' | 'params'> {
  successCallback?: (answer: RestBody<Data>) => void;
  /** Called with the answer's body, or with a record whose `error` has the message. */
  failCallback?: (failure: object) => void;
  unauthorized?: () => void;
}

/** A signed-in GET. It calls `unauthorized` if the sign-in is lost. */
export const nonEServicesGetRequest = async <Data = unknown>(request: NonEServicesGetRequest<Data>) => {
  const { baseURL, path, params, successCallback, failCallback, unauthorized } = request;
  if (!path) return;
  try {
    const { data } = await sendWithRawAnswer<Data>({ baseURL, path, params });
    successCallback?.(data);
  } catch (error) {
    if (error instanceof SignedOut) return;
    const failure = toFailure(error);
    const result = failure.networkError?.result;
    if (isUnAuthorized(failure.networkError?.statusCode)) unauthorized?.();
    else failCallback?.(isEmpty(result) ? { error: { message: failure.message } } : Object(result));
  }
};
