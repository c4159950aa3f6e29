import type { ServiceSetting } from '@/contract/paths/services';
import { NOT_PAID } from '@/contract/payments';
import type { Words } from './settings';
import type { Store } from './world/store';
import type { World } from './world/world';

/**
 * One service of the back end. Each file in `sandbox/services` exports a service as its default, and the sandbox finds
 * these files by itself.
 *
 *     export default {
 *       schema: `extend type Query { get_things(first: Int): [Thing] } type Thing { id: String }`,
 *       graphql: { get_things: ({ first }: { first?: number }, { store }) => thingsOf(store).slice(0, first) },
 *       rest: { TELCO_API_BASE_URL: { 'GET providers/:id': ({ path }) => provider(path.id) } },
 *       pages: { '/pages/terms': () => '<h1>Terms</h1>' },
 *     } satisfies Service;
 *
 * Keep the data of a service in `perWorld` (world/world.ts), so that flows can run side by side.
 */
export interface Service {
  /**
   * The types of the service in GraphQL, and its root fields as `extend type Query` and `extend type Mutation`. The
   * type `JSON` stands for any value.
   */
  schema?: string;
  /** One function for each root field of `schema`. It gets only arguments that fit the schema. */
  graphql?: Record<string, (args: never, call: Call) => unknown>;
  /**
   * The handlers of the REST service. The first key is the setting with the service's URL. The second key is the method
   * and the path, such as "GET providers/:id". `:id` stands for any text without a slash.
   */
  rest?: { [S in ServiceSetting]?: Record<string, RestHandler> };
  /** Pages and pictures that the app opens, by path. Each function returns HTML text or a whole response. */
  pages?: Record<string, (call: RestCall) => string | Response | Promise<string | Response>>;
}

export interface Call {
  world: World;
  /** The signed-in store. If the request has no valid access token, reading this field refuses the request. */
  readonly store: Store;
  /** The signed-in store, or undefined if nobody is signed in. Requests that need no sign-in use this field. */
  readonly visitor: Store | undefined;
  headers: Headers;
  /** True if the owner has approved this payment. Some payments, such as large ones, need this approval. */
  approved: boolean;
  /** The URL under which the caller has reached the sandbox, without a slash at the end. */
  origin: string;
  /** The URL under which the app reaches the services. If the request names a world, this URL names it too. */
  base: string;
}

export interface RestCall extends Call {
  /** The key of the handler, such as "GET providers/:id". */
  route: string;
  path: Record<string, string>;
  query: Record<string, string>;
  /** The fields of the body, which can be JSON or a form. */
  body: Record<string, unknown>;
}

/**
 * Returns the `data` of the answer. To set other fields of the answer as well, the handler returns an `envelope`. To
 * refuse the request, it throws a `Refusal`.
 */
export type RestHandler = (call: RestCall) => unknown;

interface EnvelopeFields {
  success?: boolean;
  message?: string;
  code?: string | number;
  data?: unknown;
  results?: unknown;
}

export class Envelope {
  constructor(readonly fields: EnvelopeFields) {}
}
export const envelope = (fields: EnvelopeFields) => new Envelope(fields);

interface RefusalDetails {
  status?: number;
  code?: string | number;
  data?: Record<string, unknown>;
  headers?: Record<string, string>;
  /** Some services send a separate record with the reason for a refusal. These fields are added to that record. */
  reason?: { code?: number; title?: string; message?: string; retry?: 1 };
  /** Further fields of a REST answer. */
  fields?: Record<string, unknown>;
}

/** Throw this to refuse a request. If the owner reads `words`, write them in both languages. */
export class Refusal extends Error {
  constructor(
    readonly words: Words | string,
    readonly details: RefusalDetails = {},
  ) {
    super(typeof words === 'string' ? words : words[1]);
  }
}

export const unauthenticated = () =>
  new Refusal(['Mag-log in ulit.', 'Please log in again.'], { status: 401, code: 'UNAUTHENTICATED' });

/** The refusal of an order or a payment. The code `NOT_PAID` tells the app that nothing was ordered or paid. */
export const notPaid = (...words: Words) => new Refusal(words, { code: NOT_PAID });

type Answers = Record<string, (args: never, call: Call) => unknown>;

/** Changes the functions of root fields, so that they refuse callers who aren't signed in. */
export const signedInOnly = <T extends Answers>(answers: T): T =>
  Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [
      name,
      (args: never, call: Call) => answer(args, { ...call, store: call.store }),
    ]),
  ) as T;
