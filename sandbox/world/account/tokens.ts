import type { Store } from '../store';
import { perWorld, type World } from '../world';

const minute = 60_000;
const lifetimes = { access: 60 * minute, refresh: 30 * 24 * 60 * minute, mpinReset: 10 * minute };
type Kind = keyof typeof lifetimes;

/**
 * `shown` has every token that a request has used. `replacements` has the new tokens that the app got for each refresh
 * token.
 */
const shown = perWorld(() => new Set<string>());
const replacements = perWorld(() => new Map<string, string[]>());

/**
 * The token itself says who its owner is and when it expires. So a sign-in still works after a restart of the sandbox.
 */
const issue = (world: World, store: Store, kind: Kind) =>
  [kind, store.username, world.now() + lifetimes[kind], world.newId()].join('~');

const read = (world: World, token: string, kind: Kind) => {
  const [itsKind, username, until] = token.split('~');
  shown(world).add(token);
  return itsKind === kind && Number(until) > world.now()
    ? world.stores.find((store) => store.username === username)
    : undefined;
};

export const issueTokens = (world: World, store: Store) => ({
  access_token: issue(world, store, 'access'),
  refresh_token: issue(world, store, 'refresh'),
});

export const issueMpinResetToken = (world: World, store: Store) => issue(world, store, 'mpinReset');

const bearer = (headers: Headers) => headers.get('authorization')?.replace(/^Bearer\s+/i, '') ?? '';
export const storeOfSession = (world: World, headers: Headers) => read(world, bearer(headers), 'access');
export const storeOfMpinReset = (world: World, headers: Headers) => read(world, bearer(headers), 'mpinReset');

/**
 * Gives new tokens for a refresh token. The answer with the new tokens can get lost, so the old token stays valid until
 * the app uses a new one.
 */
export const refreshTokens = (world: World, token: string) => {
  const store = read(world, token, 'refresh');
  const earlier = replacements(world).get(token) ?? [];
  if (!store || earlier.some((replacement) => shown(world).has(replacement))) return undefined;
  const tokens = issueTokens(world, store);
  replacements(world).set(token, [...earlier, ...Object.values(tokens)]);
  return tokens;
};
