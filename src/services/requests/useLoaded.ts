import { answered } from './requestFailure';
import { runOperation } from './runOperation';
import type { APIRequest } from './sending/initiateAPI';
import { sendSignedIn } from './sendSignedIn';
import { useLoad } from './useLoad';

interface Query {
  query: string;
  /** The operation's name in reports. */
  location: string;
  /** If the same query was sent less than this many milliseconds ago, its answer is used again. */
  maxAge?: number;
}

/**
 * Loads the answer to a GraphQL query when the screen opens and when the variables change. Nothing loads while the
 * variables are `false`.
 */
export const useLoaded = <Data, Variables extends object = object>(
  { query, location, maxAge }: Query,
  variables?: Variables | false,
) =>
  useLoad(
    () => runOperation<Data>({ query, location, variables: variables || undefined, maxAge }),
    variables !== false && JSON.stringify([query, variables]),
  );

type Read = Pick<APIRequest, 'baseURL' | 'path' | 'params'>;

/**
 * Loads data from a REST service, like `useLoaded`. It returns the `data` field of the answer. If this field is
 * missing, the request has failed.
 */
export const useLoadedRest = <Data>(request: Read | false) =>
  useLoad(
    async () => answered((await sendSignedIn<Data | null>(request as Read)).data),
    request && JSON.stringify(request),
  );
