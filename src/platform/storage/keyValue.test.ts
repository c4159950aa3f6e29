import { createMMKV, existsMMKV } from 'react-native-mmkv';

/** Loads the module again, as a new start of the app does. */
const start = () => {
  let port: typeof import('./keyValue') | undefined;
  jest.isolateModules(() => {
    jest.doMock('react-native-mmkv', () => ({ createMMKV, existsMMKV, deleteMMKV }));
    jest.doMock('expo-secure-store', () => secureStore);
    port = require('./keyValue');
  });
  return port!;
};
const { deleteMMKV } = jest.requireMock('react-native-mmkv');
const secureStore = { getItem: jest.fn((): string | null => null), setItem: jest.fn() };

test('moves the unencrypted values of earlier versions into the encrypted store', () => {
  const plain = createMMKV({ id: 'mmkv.default' });
  plain.set('FMCG_STORE_ID', '70011');
  plain.set('BANNER_INDEX', 4);
  plain.set('IS_NEW_DEVICE', true);
  const { readValue } = start();
  expect(['FMCG_STORE_ID', 'BANNER_INDEX', 'IS_NEW_DEVICE'].map(readValue)).toEqual(['70011', 4, true]);
  expect(existsMMKV('mmkv.default')).toBe(false);
});

test('the store opens again with its key, and starts empty if the key is lost', () => {
  start().writeValue('FMCG_STORE_ID', '70011');
  const key = secureStore.setItem.mock.lastCall?.[1];
  expect(key).toMatch(/^[0-9a-f]{32}$/);

  secureStore.getItem.mockReturnValue(key);
  expect(start().readValue('FMCG_STORE_ID')).toBe('70011');

  secureStore.getItem.mockImplementation(() => {
    throw new Error('The key store has changed');
  });
  expect(start().readValue('FMCG_STORE_ID')).toBeUndefined();
});
