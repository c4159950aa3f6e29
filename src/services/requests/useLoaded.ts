import { judgeAnswer } from './onRestAPICompleted';
import { runOperation } from './runOperation';
import type { APIRequest } from './sending/initiateAPI';
import { sendSignedIn } from './sendSignedIn';
import { useLoad } from './useLoad';

interface Query {
  /** The document's text. */
  query: string;
  /** The operation's name in reports. */
  location: string;
}

/**
 * What a GraphQL query tells a screen. It is asked when the screen opens and when the variables change; while they are
 * `false`, it waits.
 */
export const useLoaded = <Data, Variables extends object = object>(
  { query, location }: Query,
  variables?: Variables | false,
) =>
  useLoad(
    () => runOperation<Data>({ query, location, variables: variables || undefined }),
    variables !== false && JSON.stringify([query, variables]),
  );

/** The same for a REST service. The data is that of the answer, without what every service puts around it. */
export const useLoadedRest = <Data>(request: Pick<APIRequest, 'baseURL' | 'path' | 'params'> | false) =>
  useLoad(
    async () => (request ? judgeAnswer(await sendSignedIn<Data>(request)).data.data : undefined),
    request && JSON.stringify(request),
  );
