import { envConfig } from '@/core/settings/envConfig';
import { isGQLFault } from '@/core/values/statusTests';
import { isObject } from '@/core/values/typeTests';
import { recordError } from '@/platform/vendors/crashReports';

type Details = { readonly code?: string | number; readonly message?: string; readonly [name: string]: unknown };

export interface GraphQLFailure {
  readonly message: string;
  readonly code?: string | number;
  readonly data?: Details | null;
}

export interface NetworkFailure {
  readonly message: string;
  /** Missing when no answer came. */
  readonly statusCode?: number;
  /** The answer's body, when it was a JSON record. */
  readonly result?: Details & { readonly error?: Details };
  /** The names of the headers are in lower case. */
  readonly headers: Readonly<Record<string, string>>;
}

interface Causes {
  graphQLErrors?: readonly GraphQLFailure[];
  networkError?: NetworkFailure;
  status?: number;
}

/** The service's own words. Services put them into different fields, and some add the name of the HTTP status. */
export const wordsIn = (body: unknown): string | undefined => {
  if (typeof body === 'string') return body;
  if (Array.isArray(body)) return body.map(wordsIn).find(Boolean);
  if (!isObject(body)) return;
  const { message, error, errors, data } = body;
  const inRecord = (value: unknown) => (isObject(value) ? wordsIn(value) : undefined);
  return inRecord(error) || wordsIn(message) || wordsIn(error) || wordsIn(errors) || inRecord(data);
};

/** All failed requests reach their callers in this form. `message` can be shown to the owner. */
export class RequestFailure extends Error {
  readonly graphQLErrors: readonly GraphQLFailure[];
  readonly networkError?: NetworkFailure;
  /** The answer's HTTP status, also if there are `graphQLErrors`. Missing when no answer came. */
  readonly status?: number;

  constructor({ graphQLErrors = [], networkError, status = networkError?.statusCode }: Causes) {
    const { message, result, statusCode = 0 } = networkError ?? {};
    // A message about the service's own fault is for its developers, so don't show it to the owner.
    const said = statusCode < 500 ? wordsIn(result) : undefined;
    super(graphQLErrors.map((error) => error.message).join('\n') || said || message);
    this.name = 'RequestFailure';
    this.graphQLErrors = graphQLErrors;
    this.networkError = networkError;
    this.status = status;
  }

  /** The service has refused the request. After any other failure, the work may still have been done. */
  get isRefusal() {
    const { status = 0, graphQLErrors, networkError } = this;
    if (status > 500 || status === envConfig.HTTP_STATUS_CODE_TIMEOUT) return false;
    // Some GraphQL services refuse with the status 500.
    if (graphQLErrors.length) return !isGQLFault(graphQLErrors);
    return status < 500 && (status >= 400 || networkError?.result?.success === false);
  }
}

/** Turns any error of a request into a `RequestFailure`. If the app itself has a fault, it is recorded here. */
export const toFailure = (error: unknown) => {
  if (error instanceof RequestFailure) return error;
  recordError(error);
  return new RequestFailure({});
};

const tooManyRequests = 429;

/**
 * The service's reason for a refusal, or nothing if it hasn't refused. A service that is too busy hasn't looked at the
 * request, so it has no reason.
 */
export const refusalOf = (failure: unknown) =>
  failure instanceof RequestFailure && failure.isRefusal && failure.status !== tooManyRequests
    ? failure.message
    : undefined;

/** For questions that some services refuse if there is nothing to tell. Other failures are thrown. */
export const noneIfRefused = (failure: unknown) => {
  if (refusalOf(failure) === undefined) throw failure;
  return undefined;
};

/** Returns the content of an answer. If there is none, the request has failed, even if the answer names no error. */
export const answered = <T>(content?: T | null): T => {
  if (content !== undefined && content !== null) return content;
  const { DEFAULT_ERROR_MESSAGE: message, HTTP_STATUS_CODE_SUCCESS: statusCode } = envConfig;
  throw new RequestFailure({ networkError: { message, statusCode, headers: {} } });
};

/** Records a fault of the app. Failed requests are left out, because they are already recorded. */
export const recordFault = (error: unknown) => {
  if (!(error instanceof RequestFailure)) recordError(error);
};
