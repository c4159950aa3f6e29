import { envConfig } from '@/core/settings/envConfig';
import { recordError } from '@/platform/vendors/crashReports';
import { type NetworkFailure, RequestFailure } from './requestFailure';
import type { RestAnswer, RestBody } from './sending/sendRest';

type Headers = Readonly<Record<string, string>>;

export interface RestFailure {
  /** What to tell the owner: the service's own words, if it has any. */
  text: string;
  /** Missing when no answer came. 200 when the service has answered that it failed. */
  status?: number;
  /** The service says no. After any other failure, what was asked for may have been done all the same. */
  isRefusal: boolean;
  /** The answer's body. */
  details: NonNullable<NetworkFailure['result']>;
}

export interface RestCallbacks<Data, Other> {
  /** It went well, also by what the service itself says. */
  onCompleted?: (result: RestBody<Data>, otherData: Other, headers: Headers) => void;
  onFailed?: (failure: RestFailure, otherData: Other) => void;
  onTimeout?: (otherData: Other) => void;
}

interface Outcome<Data, Other> {
  /** Either the answer or the failure of one request. */
  response?: RestAnswer<Data>;
  err?: RequestFailure;
  requestType: 'GET' | 'POST';
  otherData: Other;
  callbacks: RestCallbacks<Data, Other>;
}

export const toRestFailure = (failure: RequestFailure): RestFailure => ({
  text: failure.message || envConfig.DEFAULT_ERROR_MESSAGE,
  status: failure.networkError?.statusCode,
  isRefusal: failure.isRefusal,
  details: failure.networkError?.result ?? {},
});

/** Takes an answer for what the service says of its own work, whatever the status. */
export const judgeAnswer = <Data>(response: RestAnswer<Data>) => {
  const { data, status: statusCode, headers } = response;
  if (data.success !== false) return response;
  const result = { ...data };
  throw new RequestFailure({ networkError: { message: envConfig.DEFAULT_ERROR_MESSAGE, statusCode, headers, result } });
};

/** Sorts the outcome of one REST request and tells its caller, once. */
export const onRestAPICompleted = <Data, Other>(outcome: Outcome<Data, Other>) => {
  const { response, err = new RequestFailure({}), requestType, otherData, callbacks } = outcome;
  const { onCompleted, onFailed, onTimeout } = callbacks;
  try {
    if (response) onCompleted?.(response.data, otherData, response.headers);
    else if (onTimeout && err.networkError?.statusCode === envConfig.HTTP_STATUS_CODE_TIMEOUT) onTimeout(otherData);
    else onFailed?.(toRestFailure(err), otherData);
  } catch (error) {
    recordError(error);
    // After a POST the service has done its work: told of a failure here, an owner would ask for it again.
    if (response && requestType === 'GET') onFailed?.(toRestFailure(err), otherData);
  }
};
