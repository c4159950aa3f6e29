import { TRANSACTION_STATUS } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { recordError } from '@/platform/crashReports';
import { holdTransaction } from './heldTransaction';
import type { NetworkFailure, RequestFailure } from './requestFailure';
import type { RestAnswer, RestBody } from './sendRest';

type Headers = Readonly<Record<string, string>>;

/** What the record beside a payment may say of it. */
export interface PaymentData {
  transactionType?: string;
  service?: string;
}

export interface RestCallbacks<Data, Other> {
  /** `false` when the service itself says that it failed. */
  onCompleted: (result: RestBody<Data> | false, otherData: Other, headers: Headers) => void;
  /** A GET gives a text, the status and details; all others one record with `error` and `status`. */
  // biome-ignore lint/suspicious/noExplicitAny: two shapes, told apart by the kind of request
  onFailed?: (error: any, status?: number, details?: object) => void;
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

const reportAnswer = <Data, Other>({ response, otherData, caller }: Outcome<Data, Other>) => {
  const { data, headers } = response as RestAnswer<Data>;
  if (data.success === false) caller.callbacks.onCompleted(false, otherData, {});
  else caller.callbacks.onCompleted(data, otherData, data.success ? headers : {});
};

/** Whether the service holds the payment until its owner has proved it. */
export const asksForProof = ({ networkError }: RequestFailure) =>
  networkError?.statusCode === 402 && networkError.headers['x-risk-state'] === TRANSACTION_STATUS.AUTHORIZE;

const reportFailure = <Data, Other>(outcome: Outcome<Data, Other>) => {
  const { requestType, movesMoney, endPoint, otherData, caller, onReleased } = outcome;
  const failure = outcome.err as RequestFailure;
  const { statusCode: status, result = {}, headers }: Partial<NetworkFailure> = failure.networkError ?? {};
  const riskState = headers?.['x-risk-state'];
  const isGet = requestType === 'GET';

  const fail = () => {
    const { onFailed } = caller.callbacks;
    if (isGet) onFailed?.(failureText(failure), status, result.error ?? result);
    else if (status === envConfig.HTTP_STATUS_CODE_BAD_REQUEST) {
      onFailed?.({ error: failureText(failure), status, ...result });
    } else onFailed?.({ error: '', status, otherData });
  };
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
  try {
    if (outcome.response) reportAnswer(outcome);
    else reportFailure(outcome);
  } catch (error) {
    recordError(error);
    // After a POST the service has done its work: told of a failure here, an owner would pay again.
    if (outcome.response && outcome.requestType === 'GET') outcome.caller.callbacks.onFailed?.(error);
  }
};
