import { useState } from 'react';
import { recordError } from '@/platform/vendors/crashReports';
import { RequestFailure } from './requestFailure';
import { runOperation, startUpQueries } from './runOperation';
import { SignInLost } from './runSignedIn';
import { isMutation } from './sending/sendGraphQL';
import { useCaller } from './useCaller';

export interface OperationOptions<Data, Variables> {
  query: string;
  /** The operation's name in reports. */
  location: string;
  /** If the same query was sent less than this many milliseconds ago, its answer is used again. */
  maxAge?: number;
  /** True if the operation carries a code or an MPIN. The app then never repeats it by itself. */
  isProof?: boolean;
  /**
   * If one hook runs several times at once, the variables show which run has ended. If `answered` throws here because the
   * answer is empty, the request counts as failed.
   */
  onCompleted?: (data: Partial<Data>, variables?: Variables) => unknown;
  /**
   * Called if the request has failed. If the sign-in is lost, the app asks the owner to sign in, and calls this only
   * for the `startUpQueries`.
   */
  onError?: (error: RequestFailure) => unknown;
}

interface MoreData<Data, Variables> {
  /** These variables replace those of the same name from the latest run. */
  variables?: Partial<Variables>;
  /** Joins the new data to the data that is already there. */
  updateQuery: (data: Partial<Data> | undefined, more: { fetchMoreResult: Partial<Data> }) => Partial<Data>;
}

/** How a run has ended, for callers that wait for it before they go on. */
export type Outcome<Data> = { data: Partial<Data>; error?: undefined } | { data?: undefined; error: RequestFailure };

interface OperationState<Data, Variables> {
  loading: boolean;
  called: boolean;
  data?: Partial<Data>;
  error?: RequestFailure;
  variables?: Variables;
}

/**
 * Runs one GraphQL operation on demand, with the user's sign-in. The hook returns the state of the latest run. Each run
 * also passes its own result to the callbacks, and returns it.
 */
export const useOperation = <Data, Variables extends object>(
  options: OperationOptions<Data, Variables>,
  movesMoney = false,
) => {
  const [state, setState] = useState<OperationState<Data, Variables>>({ loading: false, called: false });
  const caller = useCaller(options);

  const [operation] = useState(() => {
    let runs = 0;
    let isOut = false;
    let answer: Promise<Partial<Data>>;
    let latest: Promise<Outcome<Data>>;
    let latestVariables: Variables | undefined;

    const send = (variables?: Variables) => {
      const { query, location, maxAge, isProof } = caller.callbacks;
      return runOperation<Data>({ query, location, variables, movesMoney, maxAge, isProof });
    };

    const hear = async (variables?: Variables): Promise<Outcome<Data>> => {
      isOut = true;
      // The variables of a mutation may hold a secret, so they don't stay in memory.
      const kept = isMutation(caller.callbacks.query) ? undefined : variables;
      latestVariables = kept;
      const number = ++runs;
      setState((before) => ({ ...before, loading: true, called: true, error: undefined, variables: kept }));
      const outcome: Outcome<Data> = await answer.then(
        (data) => ({ data }),
        (error: RequestFailure) => ({ error }),
      );
      if (number === runs) {
        isOut = false;
        setState({ loading: false, called: true, ...outcome, variables: kept });
      }
      return tell(outcome, variables);
    };

    const tell = async (outcome: Outcome<Data>, variables?: Variables): Promise<Outcome<Data>> => {
      const { location, onCompleted, onError } = caller.callbacks;
      const { error } = outcome;
      try {
        if (!error) await onCompleted?.(outcome.data, variables);
        else if (!(error instanceof SignInLost) || startUpQueries.includes(location)) await onError?.(error);
      } catch (fault) {
        // If a callback throws, record the error, but still return how the request has ended.
        recordError(fault);
        if (!error && fault instanceof RequestFailure) return tell({ error: fault });
      }
      return outcome;
    };

    const queryData = ({ variables }: { variables?: Variables } = {}) => {
      if (movesMoney && isOut) return latest;
      const before = answer;
      answer = send(variables);
      // If two taps get the same answer, the callbacks run only once.
      if (answer !== before) latest = hear(variables);
      return latest;
    };

    const queryMoreData = async ({ variables, updateQuery }: MoreData<Data, Variables>) => {
      const number = runs;
      const fetchMoreResult = await send({ ...latestVariables, ...variables } as Variables);
      // If the query has run again in the meantime, drop this page, because the page belongs to the old data.
      if (number === runs) setState((before) => ({ ...before, data: updateQuery(before.data, { fetchMoreResult }) }));
    };

    return { queryData, queryMoreData };
  });

  return { ...state, ...operation };
};
