import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { gameAddress, gameFor, isRedirect } from './miniGames';

test.each([
  [1, 'mini-game/blocks/?account_id=50011'],
  [0, 'mini-game/collect-the-coins/?account_id=50011'],
  [undefined, 'mini-game/collect-the-coins/?account_id=50011'],
  ['none', 'mini-game/collect-the-coins/?account_id=50011'],
])('a store with %s payment codes gets its own game, and only one address leaves this game', (count, path) => {
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '50011');
  const game = gameFor(count);
  const address = gameAddress(game);
  expect(address.endsWith(`/${path}`)).toBe(true);
  expect([address, `${address}#redirect`, `${address}#redirected`].map((url) => isRedirect(url, game))).toEqual([
    false,
    true,
    false,
  ]);
});
