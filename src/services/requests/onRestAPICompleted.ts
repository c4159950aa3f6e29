import { envConfig } from '@/core/settings/envConfig';
import { recordError } from '@/platform/vendors/crashReports';
import { type NetworkFailure, RequestFailure, refusalOf } from './requestFailure';
import type { RestAnswer, RestBody } from './sending/sendRest';

type Headers = Readonly<Record<string, string>>;

export interface RestFailure {
  /** The message for the owner. It comes from the service, if the service has sent one. */
  text: string;
  /** The HTTP status. Missing if no answer came. It can be 200 although the service has failed. */
  status?: number;
  /** The service has refused the request. After any other failure, the work may still have been done. */
  isRefusal: boolean;
  /** The answer's body. */
  details: NonNullable<NetworkFailure['result']>;
}

export interface RestCallbacks<Data, Other> {
  /** Runs after a success. If the answer contains `success: false`, `onFailed` runs instead. */
  onCompleted?: (result: RestBody<Data>, otherData: Other, headers: Headers) => void;
  onFailed?: (failure: RestFailure, otherData: Other) => void;
  onTimeout?: (otherData: Other) => void;
}

interface Outcome<Data, Other> {
  /** The answer to the request. If the request has failed, `err` is set instead. */
  response?: RestAnswer<Data>;
  err?: RequestFailure;
  requestType: 'GET' | 'POST';
  otherData: Other;
  callbacks: RestCallbacks<Data, Other>;
}

export const toRestFailure = (failure: RequestFailure): RestFailure => ({
  text: failure.message || envConfig.DEFAULT_ERROR_MESSAGE,
  status: failure.networkError?.statusCode,
  isRefusal: refusalOf(failure) !== undefined,
  details: failure.networkError?.result ?? {},
});

/** Throws if the answer says that the service has failed, whatever the HTTP status. */
export const judgeAnswer = <Data>(response: RestAnswer<Data>) => {
  const { data, status: statusCode, headers } = response;
  if (data.success !== false) return response;
  const result = { ...data };
  throw new RequestFailure({ networkError: { message: envConfig.DEFAULT_ERROR_MESSAGE, statusCode, headers, result } });
};

/** Calls the callback that fits the outcome of one REST request. */
export const onRestAPICompleted = <Data, Other>(outcome: Outcome<Data, Other>) => {
  const { response, err = new RequestFailure({}), requestType, otherData, callbacks } = outcome;
  const { onCompleted, onFailed, onTimeout } = callbacks;
  try {
    if (response) onCompleted?.(response.data, otherData, response.headers);
    else if (onTimeout && err.networkError?.statusCode === envConfig.HTTP_STATUS_CODE_TIMEOUT) onTimeout(otherData);
    else onFailed?.(toRestFailure(err), otherData);
  } catch (error) {
    recordError(error);
    // Call `onFailed` only after a GET. After a POST, the owner would send the request again, but the service has
    // already done its work.
    if (response && requestType === 'GET') onFailed?.(toRestFailure(err), otherData);
  }
};
