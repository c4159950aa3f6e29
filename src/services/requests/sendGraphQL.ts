import { servicePaths } from '@/contract/services';
import { getSession } from '@/core/session';
import { type GraphQLFailure, RequestFailure } from './requestFailure';
import { sendHttp } from './sendHttp';

export interface GraphQLRequest {
  /** The document's text. */
  query: string;
  variables?: object;
  timeout?: number;
}

const operationName = (query: string) => /\b(?:query|mutation)\s+(\w+)/.exec(query)?.[1];

/** Sends one GraphQL operation and gives its answer's data. */
export const sendGraphQL = async <Data>({ query, variables = {}, timeout = 30_000 }: GraphQLRequest): Promise<Data> => {
  const { accessToken } = getSession();
  const { status, headers, text } = await sendHttp({
    url: servicePaths.API_URI,
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: accessToken ? `Bearer ${accessToken}` : '' },
    body: JSON.stringify({ operationName: operationName(query), variables, query }),
    timeout,
  });
  let answer: { data?: Data; errors?: readonly GraphQLFailure[] } | undefined;
  try {
    answer = JSON.parse(text);
  } catch {}
  if (answer?.errors?.length) throw new RequestFailure({ graphQLErrors: answer.errors });
  if (!answer?.data || status >= 300)
    throw new RequestFailure({
      networkError: { message: 'The service gave no usable answer.', statusCode: status, headers },
    });
  return answer.data;
};
