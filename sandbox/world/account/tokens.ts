import type { Store } from '../store';
import { perWorld, type World } from '../world';

const minute = 60_000;
const lifetimes = { access: 60 * minute, refresh: 30 * 24 * 60 * minute, mpinReset: 10 * minute };
type Kind = keyof typeof lifetimes;

const usedRefreshTokens = perWorld(() => new Set<string>());

/** A token says whose it is and until when, so that a session outlives a restart of the sandbox. */
const issue = (world: World, store: Store, kind: Kind) =>
  [kind, store.username, world.now() + lifetimes[kind], world.newId()].join('~');

const read = (world: World, token: string, kind: Kind) => {
  const [itsKind, username, until] = token.split('~');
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

/** New tokens for a refresh token, which counts once. */
export const refreshTokens = (world: World, token: string) => {
  const store = read(world, token, 'refresh');
  const used = usedRefreshTokens(world);
  if (!store || used.has(token)) return undefined;
  used.add(token);
  return issueTokens(world, store);
};
