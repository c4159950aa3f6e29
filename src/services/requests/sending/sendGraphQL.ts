import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { noteServiceTime } from '@/core/serviceClock';
import { getSession } from '@/core/session';
import { getAccessToken, getBearerAccessToken, getLiveAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { parseJSONObjectString } from '@/core/values/json';
import { isSuccess } from '@/core/values/statusTests';
import { unifyFormOrId } from '@/core/values/unifyForms';
import { sentOnce } from '@/platform/links/sentOnce';
import { type GraphQLFailure, RequestFailure } from '@/services/requests/requestFailure';
import { timed } from './postTTI';
import { failureOf, sendHttp } from './sendHttp';

export interface GraphQLRequest {
  query: string;
  variables?: object;
  timeout?: number;
}

const usualTimeout = 30_000;
export const isMutation = (query: string) => query.trimStart().startsWith('mutation');
const nameIn = /\b(?:query|mutation)\s+(\w+)/;

/** An owner who has forgotten the MPIN resets it before signing in. So the reset has a token of its own. */
const ownToken = (query: string) =>
  nameIn.exec(query)?.[1] === 'reSetMpin' ? String(keyValueStore.get(storageKeys.ACCESS_TOKEN_RESET_MPIN)) : '';

/**
 * An owner whose sign-in has ended may sign in to another store. The services would refuse that store's number together
 * with the old token. Only a payment still needs this token, to find out how it has ended.
 */
const sessionToken = () => (getSession().isPaying ? getAccessToken() : getLiveAccessToken());

/** True if this operation is sent with the owner's sign-in. At the login there is none, even if an old token is stored. */
export const carriesSignIn = (query: string) => !ownToken(query) && sessionToken() !== '';

/** Sends one GraphQL operation and gives its answer's data. It fails if the answer has any error. */
export const sendGraphQL = <Data>({ query, variables, timeout = usualTimeout }: GraphQLRequest): Promise<Data> => {
  const operationName = nameIn.exec(query)?.[1] ?? '';
  return timed(operationName, async () => {
    const sentAt = Date.now();
    const answer = await sendHttp({
      url: envConfig.API_URI,
      method: 'POST',
      headers: {
        authorization: getBearerAccessToken('Bearer ', ownToken(query) || sessionToken()),
        ...envConfig.ZENTARO_APP_HTTP_HEADERS,
        'content-type': 'application/json',
        ...(isMutation(query) && sentOnce),
      },
      // Don't send an empty name, because the service would look for an operation with an empty name.
      body: JSON.stringify({ operationName: operationName || undefined, variables, query }),
      timeout,
    });
    const { data, errors } = parseJSONObjectString<{ data: Data; errors: GraphQLFailure[] }>(
      answer.text,
      unifyFormOrId,
    );
    if (errors?.length) throw new RequestFailure({ graphQLErrors: errors, status: answer.status });
    if (!data || !isSuccess(answer.status)) throw failureOf(answer);
    noteServiceTime(answer.headers.date, sentAt);
    return data;
  });
};
