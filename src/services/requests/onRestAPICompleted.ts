import { TRANSACTION_STATUS } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { recordError } from '@/platform/crashReports';
import { holdTransaction } from './heldTransaction';
import { type NetworkFailure, RequestFailure } from './requestFailure';
import type { RestAnswer, RestBody } from './sendRest';

type Headers = Readonly<Record<string, string>>;

/** What the record beside a payment may say of it. */
export interface PaymentData {
  transactionType?: string;
  service?: string;
}

export interface RestFailure {
  /** What to tell the owner: the service's own words, if it has any. */
  text: string;
  /** Missing when no answer came. 200 when the service has answered that it failed. */
  status?: number;
  /** The answer's body. */
  details: NonNullable<NetworkFailure['result']>;
}

export interface RestCallbacks<Data, Other> {
  /** It went well, also by what the service itself says. */
  onCompleted?: (result: RestBody<Data>, otherData: Other, headers: Headers) => void;
  onFailed?: (failure: RestFailure, otherData: Other) => void;
  onTimeout?: (otherData: Other) => void;
  /** The owner has proved a payment that was held: the service finishes it, nothing is sent again. */
  onTransactionAuthorized?: (response: object, otherData: Other, isAuthorized: true, endpoint: string) => void;
  /** The payment was turned down, or its owner left without proving it. */
  onTransactionRejected?: () => void;
}

interface Outcome<Data, Other> {
  /** Either the answer or the failure of one request. */
  response?: RestAnswer<Data>;
  err?: RequestFailure;
  requestType: 'GET' | 'POST';
  movesMoney: boolean;
  endPoint: string;
  otherData: Other;
  /** Holds the callbacks as they are when the caller hears of the outcome: a held payment may take minutes. */
  caller: { readonly callbacks: RestCallbacks<Data, Other> };
  /** A held payment has come to its end, just before its caller hears of it. */
  onReleased: () => void;
}

/** What to tell of a failure: the service's own words, if it has any. */
export const failureText = ({ networkError, message }: RequestFailure): string =>
  networkError?.result?.error?.message || networkError?.result?.message || message || '';

export const toRestFailure = (failure: RequestFailure): RestFailure => ({
  text: failureText(failure) || envConfig.DEFAULT_ERROR_MESSAGE,
  status: failure.networkError?.statusCode,
  details: failure.networkError?.result ?? {},
});

/** Takes an answer for what the service says of its own work, whatever the status. */
export const judgeAnswer = <Data>(response: RestAnswer<Data>) => {
  const { data, status: statusCode, headers } = response;
  if (data.success !== false) return response;
  const result = { ...data };
  throw new RequestFailure({ networkError: { message: envConfig.DEFAULT_ERROR_MESSAGE, statusCode, headers, result } });
};

/** Whether the service holds the payment until its owner has proved it. */
export const asksForProof = ({ networkError }: RequestFailure) =>
  networkError?.statusCode === 402 && networkError.headers['x-risk-state'] === TRANSACTION_STATUS.AUTHORIZE;

const reportFailure = <Data, Other>(outcome: Outcome<Data, Other>) => {
  const { movesMoney, endPoint, otherData, caller, onReleased } = outcome;
  const failure = outcome.err as RequestFailure;
  const { statusCode: status, headers }: Partial<NetworkFailure> = failure.networkError ?? {};
  const riskState = headers?.['x-risk-state'];

  const fail = () => caller.callbacks.onFailed?.(toRestFailure(failure), otherData);
  const reject = () => {
    const { onTransactionRejected = fail } = caller.callbacks;
    onTransactionRejected();
  };

  if (asksForProof(failure)) {
    holdTransaction({
      ...(otherData as PaymentData),
      endpoint: endPoint,
      riskId: headers?.['x-risk-id'],
      riskState,
      onReleased,
      onAuthorized: () => caller.callbacks.onTransactionAuthorized?.({}, otherData, true, endPoint),
      onRejected: reject,
      onUnsettled: () => caller.callbacks.onTimeout?.(otherData),
    });
  } else if (status === envConfig.HTTP_STATUS_CODE_BAD_REQUEST && riskState === TRANSACTION_STATUS.REJECT) reject();
  else if (status !== envConfig.HTTP_STATUS_CODE_TIMEOUT) fail();
  else if (caller.callbacks.onTimeout) caller.callbacks.onTimeout(otherData);
  // Whether a late payment was made is unknown, and a caller told of a failure would let its user pay again.
  else if (!movesMoney) fail();
};

/** Sorts the outcome of one REST request and tells its caller, once. */
export const onRestAPICompleted = <Data, Other>(outcome: Outcome<Data, Other>) => {
  const { response, requestType, otherData, caller } = outcome;
  try {
    if (response) caller.callbacks.onCompleted?.(response.data, otherData, response.headers);
    else reportFailure(outcome);
  } catch (error) {
    recordError(error);
    // After a POST the service has done its work: told of a failure here, an owner would pay again.
    if (response && requestType === 'GET')
      caller.callbacks.onFailed?.(toRestFailure(new RequestFailure({})), otherData);
  }
};
