import type { ServiceSetting } from '@/contract/paths/services';
import { NOT_PAID } from '@/contract/payments';
import type { Words } from './settings';
import type { Store } from './world/store';
import type { World } from './world/world';

/**
 * One service of the back end. Each file in `sandbox/services` exports one as its default, and needs no entry elsewhere.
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
  /** Types, and root fields as `extend type Query` and `extend type Mutation`. `JSON` is a scalar for any value. */
  schema?: string;
  /** One function for each root field of `schema`. The schema has checked the arguments. */
  graphql?: Record<string, (args: never, call: Call) => unknown>;
  /**
   * Handlers by the setting that holds the service's base address, then by "METHOD path". `:name` stands for one part
   * of a path.
   */
  rest?: { [S in ServiceSetting]?: Record<string, RestHandler> };
  /** Pages and pictures that the app opens, by path. Each function returns HTML text or a whole response. */
  pages?: Record<string, (call: RestCall) => string | Response | Promise<string | Response>>;
}

export interface Call {
  world: World;
  /** The signed-in store. Reading it refuses a call without a valid access token. */
  readonly store: Store;
  /** The signed-in store, if there is one. For calls that are open to all. */
  readonly visitor: Store | undefined;
  headers: Headers;
  /** True if the service has asked the owner to approve this payment, and the owner has done so. */
  approved: boolean;
  /** Address under which the caller reached the sandbox, without a slash at the end. */
  origin: string;
  /**
   * `origin`, followed by the world if the caller's address names it. The app finds the services below this address.
   */
  base: string;
}

export interface RestCall extends Call {
  /** "METHOD path" as the service declares it. */
  route: string;
  path: Record<string, string>;
  query: Record<string, string>;
  /** Fields of a JSON, form or multipart body. */
  body: Record<string, unknown>;
}

/**
 * Returns the answer's `data`. An `envelope` sets the other fields, too. To refuse, throw a `Refusal` with the status.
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
  /** Some services put their reason into a record of its own. These are further fields of that record. */
  reason?: { code?: number; title?: string; message?: string; retry?: 1 };
  /** Further fields of a REST answer. */
  fields?: Record<string, unknown>;
}

/**
 * An answer that refuses the request. `words` are in both languages if owners read them. GraphQL errors carry
 * `message`, `code` and `data`. REST answers have the status, too.
 */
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

/** Refuses an order or payment. From the code the app knows for certain that nothing was ordered or paid. */
export const notPaid = (...words: Words) => new Refusal(words, { code: NOT_PAID });

type Answers = Record<string, (args: never, call: Call) => unknown>;

/** Lets root fields answer only signed-in owners. */
export const signedInOnly = <T extends Answers>(answers: T): T =>
  Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [
      name,
      (args: never, call: Call) => answer(args, { ...call, store: call.store }),
    ]),
  ) as T;
