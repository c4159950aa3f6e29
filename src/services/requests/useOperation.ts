import { useState } from 'react';
import { recordError } from '@/platform/vendors/crashReports';
import type { RequestFailure } from './requestFailure';
import { isMutation, runOperation, startUpQueries } from './runOperation';
import { SignInLost } from './runSignedIn';
import { useCaller } from './useCaller';

export interface OperationOptions<Data, Variables> {
  /** The document's text. */
  query: string;
  /** The operation's name in reports. */
  location: string;
  /** Of a change whose service may have nothing to tell of it. */
  mayAnswerNull?: boolean;
  /** As for `runOperation`. */
  maxAge?: number;
  /** The variables tell runs of one hook apart that are out at the same time. */
  onCompleted?: (data: Data, variables?: Variables) => unknown;
  /** Not called when the sign-in is lost, unless the start waits for the answer: then the error is a `SignInLost`. */
  onError?: (error: RequestFailure) => unknown;
}

interface MoreData<Data, Variables> {
  /** Take the place of those of the same name in the latest run. */
  variables?: Partial<Variables>;
  /** Joins the new data to what is there. */
  updateQuery: (data: Data | undefined, more: { fetchMoreResult: Data }) => Data;
}

/** How a run has ended, for callers that wait for it before they go on. */
export type Outcome<Data> = { data: Data; error?: undefined } | { data?: undefined; error: RequestFailure };

interface OperationState<Data, Variables> {
  loading: boolean;
  called: boolean;
  data?: Data;
  error?: RequestFailure;
  variables?: Variables;
}

/**
 * Runs one GraphQL operation on demand, with the user's sign-in. Its state is that of the latest run; every run tells
 * the callbacks of its own outcome, and gives it to whoever waits for it.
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
    let answer: Promise<Data>;
    let latest: Promise<Outcome<Data>>;
    let latestVariables: Variables | undefined;

    const send = (variables?: Variables) => {
      const { query, location, mayAnswerNull, maxAge } = caller.callbacks;
      return runOperation<Data>({ query, location, variables, movesMoney, mayAnswerNull, maxAge });
    };

    const hear = async (variables?: Variables): Promise<Outcome<Data>> => {
      isOut = true;
      // Those of a change may hold a secret: none stays in memory.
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
      const { location, onCompleted, onError } = caller.callbacks;
      try {
        const { error } = outcome;
        if (!error) await onCompleted?.(outcome.data, variables);
        else if (!(error instanceof SignInLost) || startUpQueries.includes(location)) await onError?.(error);
      } catch (fault) {
        // The request has ended as it has: a fault in the caller's own steps doesn't change that.
        recordError(fault);
      }
      return outcome;
    };

    const queryData = ({ variables }: { variables?: Variables } = {}) => {
      if (movesMoney && isOut) return latest;
      const before = answer;
      answer = send(variables);
      // Both taps have the same answer: it is heard once.
      if (answer !== before) latest = hear(variables);
      return latest;
    };

    const queryMoreData = async ({ variables, updateQuery }: MoreData<Data, Variables>) => {
      const number = runs;
      const fetchMoreResult = await send({ ...latestVariables, ...variables } as Variables);
      // More of an earlier run has no place in the data of a later one.
      if (number === runs) setState((before) => ({ ...before, data: updateQuery(before.data, { fetchMoreResult }) }));
    };

    return { queryData, queryMoreData };
  });

  return { ...state, ...operation };
};
