import type { Store } from '../store';
import { perWorld, type World } from '../world';

const minute = 60_000;
const lifetimes = { access: 60 * minute, refresh: 30 * 24 * 60 * minute, mpinReset: 10 * minute };
type Kind = keyof typeof lifetimes;

/** The tokens that the services have seen, and the tokens that have replaced each refresh token. */
const shown = perWorld(() => new Set<string>());
const replacements = perWorld(() => new Map<string, string[]>());

/**
 * A token holds its owner and the time when it expires. So a session still works after the sandbox was started again.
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
 * Gives new tokens for a refresh token. The old token is valid until a new one is used, because the answer may be lost.
 */
export const refreshTokens = (world: World, token: string) => {
  const store = read(world, token, 'refresh');
  const earlier = replacements(world).get(token) ?? [];
  if (!store || earlier.some((replacement) => shown(world).has(replacement))) return undefined;
  const tokens = issueTokens(world, store);
  replacements(world).set(token, [...earlier, ...Object.values(tokens)]);
  return tokens;
};
