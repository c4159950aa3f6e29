import type { Action } from 'redux';
import { getAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { isUnAuthorized } from '@/core/values/statusTests';
import { toFailure } from '@/services/requests/requestFailure';
import { SignedOut } from '@/services/requests/runSignedIn';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import { unauthorized } from '@/services/state/unauthorizedSlice';
import type { APIRequest } from './initiateAPI';
import type { RestBody } from './sendRest';

interface EServicesGetRequest<Data> extends Pick<APIRequest, 'baseURL' | 'path' | 'params'> {
  /** If the sign-in is lost, this gets the status instead of an answer. Test it with `isUnAuthorized`. */
  successCallback?: (answer: RestBody<Data> | number) => void;
  failCallback?: (message: string, status?: number, details?: object) => void;
  onTimeout?: () => void;
  dispatch?: (action: Action) => unknown;
}

/** A signed-in GET for e-services. Without a sign-in it does nothing. @public */
export const eServicesGetRequest = async <Data = unknown>(request: EServicesGetRequest<Data>) => {
  const { baseURL, path, params, successCallback, failCallback, onTimeout, dispatch } = request;
  if (!path || !getAccessToken()) return;
  try {
    const { data } = await sendWithRawAnswer<Data>({ baseURL, path, params });
    successCallback?.(data);
  } catch (error) {
    if (error instanceof SignedOut) return;
    const failure = toFailure(error);
    const { statusCode, result } = failure.networkError ?? {};
    if (statusCode && isUnAuthorized(statusCode)) {
      successCallback?.(statusCode);
      dispatch?.(unauthorized({ unauthorized: true, code: envConfig.API_DEPENDENCIES.PURE_STORELINE }));
    } else if (statusCode === envConfig.HTTP_STATUS_CODE_TIMEOUT) onTimeout?.();
    else failCallback?.(failure.message, statusCode, result?.error ?? {});
  }
};
