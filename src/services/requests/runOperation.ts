import { onSignedOut } from '@/core/session';
import { followConnection } from '@/platform/device/network';
import { log, recordError } from '@/platform/vendors/crashReports';
import { answered } from './requestFailure';
import { isSignInExpired, runSignedIn } from './runSignedIn';
import { carriesSignIn, isMutation, sendGraphQL } from './sending/sendGraphQL';

const deviceQueries = ['GET_APP_CONFIG', 'GET_DEVICE_STATUS'];
/** The app opens only after these queries have ended. */
export const startUpQueries = [...deviceQueries, 'GET_FEATURE_FLAGS'];
/** At the start, the app waits for these queries. If the sign-in is lost, it doesn't wait for `GET_MPIN_STATUS`. */
const awaitedQueries = [...startUpQueries, 'GET_MPIN_STATUS'];
const startUpTimeout = 10_000;

interface Operation {
  query: string;
  variables?: object;
  /** The operation's name in reports. */
  location: string;
  movesMoney?: boolean;
  /** True if the operation carries a code or an MPIN. If the app sent a wrong one again by itself, it would soon be blocked. */
  isProof?: boolean;
  /**
   * If the same query was sent less than this many milliseconds ago, its answer is used again. With 0, the query is
   * always sent, but later callers may use its answer. An answer from an earlier day is never used again.
   */
  maxAge?: number;
}

/** Queries that the login waits for. */
const loginQueries = ['VERIFY_MOBILE_NUMBER', 'GET_AUTH_METHODS', 'GET_TOVRA_ACCOUNT_LOGIN_ELIGIBILITY'];

const run = ({ query, variables, location, movesMoney, isProof }: Operation): Promise<unknown> => {
  const timeout = awaitedQueries.includes(location) ? startUpTimeout : undefined;
  // Once the sign-in has ended, all changes come from the login, and the owner has to read why one is refused. Other
  // queries may still come from closed screens, which must stay silent.
  const isOfLogin = (isMutation(query) || loginQueries.includes(location)) && !movesMoney && !carriesSignIn(query);
  return runSignedIn({
    send: () => sendGraphQL({ query, variables, timeout }),
    location,
    isWithSignIn: !isOfLogin,
    isProof: !isOfLogin && isProof,
    isExpired: isSignInExpired,
    movesMoney,
    isOfDevice: deviceQueries.includes(location),
    onFailure: (failure) => {
      log(`${isMutation(query) ? 'ZTMutation' : 'ZTLazyQuery'}: ${location} - ${failure}`);
      recordError(failure);
    },
  });
};

/** The latest mutation of each kind, while it is running. */
const changes = new Map<string, { variables: string; answer: Promise<unknown> }>();
onSignedOut(() => changes.clear());

/** Sends a mutation. If the same mutation is already running, even for another screen, this returns its answer. */
const change = (operation: Operation) => {
  const { query } = operation;
  const variables = JSON.stringify(operation.variables);
  const latest = changes.get(query);
  if (latest && latest.variables === variables) return latest.answer;
  const answer = run(operation).finally(() => {
    if (changes.get(query)?.answer === answer) changes.delete(query);
  });
  changes.set(query, { variables, answer });
  return answer;
};

const askedAhead = new Map<string, Promise<unknown>>();

/**
 * Sends a query before the component that needs it is rendered. The first caller of the same query gets this answer.
 */
export const sendQueryEarly = (operation: Operation) => {
  askedAhead.set(operation.query, run(operation));
};

/** The latest answers to queries that have a `maxAge`. Queries that are still running are here, too. */
const shared = new Map<string, { sentAt: number; answer: Promise<unknown> }>();
/** Call it after a change, such as a new order, because the shared answers may be wrong then. */
export const forgetSharedAnswers = () => shared.clear();
onSignedOut(forgetSharedAnswers);

let isFollowing = false;
/**
 * Forgets the shared answers whenever the connection is lost, because a query that is still running may never get its
 * answer. So the next caller sends a new query.
 */
const followLosses = () => {
  if (isFollowing) return;
  isFollowing = true;
  followConnection((isConnected) => !isConnected && forgetSharedAnswers());
};

/** True if an answer came less than `maxAge` milliseconds ago, and today, because prices change over night. */
export const isYoung = (sentAt: number, maxAge: number) =>
  Math.abs(Date.now() - sentAt) < maxAge && new Date(sentAt).toDateString() === new Date().toDateString();

/**
 * Sends a query, or returns its latest answer if that is new enough. Each caller gets a new promise, because
 * `useOperation` runs its callbacks only once for the same promise.
 */
const share = async (operation: Operation, maxAge: number) => {
  followLosses();
  const key = JSON.stringify([operation.query, operation.variables]);
  const latest = shared.get(key);
  if (latest && isYoung(latest.sentAt, maxAge)) return latest.answer;
  const own = { sentAt: Date.now(), answer: run(operation) };
  shared.set(key, own);
  own.answer
    .then((data) => answered(Object.values(data as object)[0]))
    .catch(() => shared.get(key) === own && shared.delete(key));
  return own.answer;
};

const ask = (operation: Operation) => {
  if (operation.maxAge !== undefined) return share(operation, operation.maxAge);
  const answer = askedAhead.get(operation.query) ?? run(operation);
  askedAhead.delete(operation.query);
  return answer;
};

/**
 * Sends one GraphQL operation with the user's sign-in, from anywhere. An answer may be empty, also after a change. If the
 * caller needs its content, it reads the content by `answered`.
 */
export const runOperation = <Data>(operation: Operation) =>
  (isMutation(operation.query) ? change : ask)(operation) as Promise<Partial<Data>>;
