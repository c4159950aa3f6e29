import { useEffect, useRef, useState } from 'react';
import type { RequestFailure } from './requestFailure';
import { sendGraphQL } from './sendGraphQL';

export interface OperationOptions<Data, Variables> {
  /** The document's text. */
  query: string;
  /** The operation's name in logs. */
  location: string;
  /** The variables tell runs of one hook apart that are out at the same time. */
  onCompleted?: (data: Data, variables?: Variables) => void;
  onError?: (error: RequestFailure) => void;
}

export interface OperationState<Data, Variables> {
  loading: boolean;
  called: boolean;
  data?: Data;
  error?: RequestFailure;
  variables?: Variables;
}

/** Runs one GraphQL operation on demand. Its state is that of the latest run; each run reports to the callbacks. */
export const useOperation = <Data, Variables extends object>(options: OperationOptions<Data, Variables>) => {
  const [state, setState] = useState<OperationState<Data, Variables>>({ loading: false, called: false });
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });

  const [queryData] = useState(() => {
    let runs = 0;
    return async ({ variables }: { variables?: Variables } = {}) => {
      const run = ++runs;
      const settle = (outcome: Partial<OperationState<Data, Variables>>) =>
        run === runs && setState({ loading: false, called: true, variables, ...outcome });
      setState((before) => ({ ...before, loading: true, called: true, error: undefined, variables }));
      try {
        const data = await sendGraphQL<Data>({ query: latest.current.query, variables });
        settle({ data });
        latest.current.onCompleted?.(data, variables);
      } catch (failure) {
        const error = failure as RequestFailure;
        settle({ error });
        latest.current.onError?.(error);
      }
    };
  });

  return { ...state, queryData };
};
