import { envConfig } from '@/core/settings/envConfig';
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
  /** By lower-case name. */
  readonly headers: Readonly<Record<string, string>>;
}

interface Causes {
  graphQLErrors?: readonly GraphQLFailure[];
  networkError?: NetworkFailure;
}

/**
 * The one form in which a failed request reaches its caller. Its message may be shown to the user: the service's own
 * words, if it has any.
 */
export class RequestFailure extends Error {
  readonly graphQLErrors: readonly GraphQLFailure[];
  readonly networkError?: NetworkFailure;

  constructor({ graphQLErrors = [], networkError }: Causes) {
    const { message, result, statusCode = 0 } = networkError ?? {};
    // What a service says of a fault of its own is for those who run it.
    const said = statusCode < 500 ? result?.error?.message || result?.message : undefined;
    super(graphQLErrors.map((error) => error.message).join('\n') || said || message);
    this.name = 'RequestFailure';
    this.graphQLErrors = graphQLErrors;
    this.networkError = networkError;
  }

  /** The service says no. After any other failure, what was asked for may have been done all the same. */
  get isRefusal() {
    const { statusCode = 0, result } = this.networkError ?? {};
    const isJudged = statusCode < 500 && statusCode !== envConfig.HTTP_STATUS_CODE_TIMEOUT;
    return this.graphQLErrors.length > 0 || (isJudged && (statusCode >= 400 || result?.success === false));
  }
}

/** Whatever was thrown on the way to a service, as the failure of its request. A fault of the app is recorded here. */
export const toFailure = (error: unknown) => {
  if (error instanceof RequestFailure) return error;
  recordError(error);
  return new RequestFailure({});
};

/** Why the service has refused what it was asked for; nothing where it hasn't. */
export const refusalOf = (failure: unknown) =>
  failure instanceof RequestFailure && failure.isRefusal ? failure.message : undefined;

/** What a service has answered. An answer without it has failed, though it names no error. */
export const answered = <T>(content?: T | null): T => {
  if (content !== undefined && content !== null) return content;
  const { DEFAULT_ERROR_MESSAGE: message, HTTP_STATUS_CODE_SUCCESS: statusCode } = envConfig;
  throw new RequestFailure({ networkError: { message, statusCode, headers: {} } });
};

/** Failed requests are recorded as they fail; whatever else was thrown on the way is a fault of the app. */
export const recordFault = (error: unknown) => {
  if (!(error instanceof RequestFailure)) recordError(error);
};
