import type { MMKV } from 'react-native-mmkv';

const library = jest.requireMock('react-native-mmkv');
const { createMMKV, deleteMMKV, existsMMKV } = library;

/** Loads the module again, as a new start of the app does. `limit` can change the encrypted store. */
const start = (limit = (store: MMKV) => store) => {
  let port: typeof import('./keyValue') | undefined;
  const heard: string[] = [];
  jest.spyOn(library, 'createMMKV').mockImplementation((options) => {
    heard.push((options as { id: string }).id);
    return limit(createMMKV(options));
  });
  jest.spyOn(library, 'deleteMMKV').mockImplementation((id) => {
    if (heard.includes(id as string)) throw new Error('The app crashes, because a listener still uses the store');
    return deleteMMKV(id);
  });
  jest.isolateModules(() => {
    jest.doMock('react-native-nitro-modules', () => ({ NitroModules: { createHybridObject: () => ({ createMMKV }) } }));
    jest.doMock('expo-secure-store', () => secureStore);
    port = require('./keyValue');
  });
  return port!;
};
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

test.each([
  ['until the old store is deleted', () => existsMMKV('mmkv.default'), ['70011', 'Aling Nena']],
  ['for good', () => true, [undefined, undefined]],
])('the app opens if the phone is full %s', (_, isFull, values) => {
  const plain = createMMKV({ id: 'mmkv.default' });
  plain.set('FMCG_STORE_ID', '70011');
  plain.set('STORE_NAME', 'Aling Nena');
  const { readValue } = start((store) => {
    const { set } = store;
    store.set = (key, value) => {
      if (key === 'STORE_NAME' && isFull()) throw new Error('Failed to set value');
      set(key, value);
    };
    return store;
  });
  expect(['FMCG_STORE_ID', 'STORE_NAME'].map(readValue)).toEqual(values);
  expect(existsMMKV('mmkv.default')).toBe(false);
});

test('the store opens again with its key, and starts empty if the key is lost', () => {
  start().writeValue('FMCG_STORE_ID', '70011');
  const key = secureStore.setItem.mock.lastCall?.[1];
  expect(key).toMatch(/^[0-9a-f]{32}$/);

  const fail = () => {
    throw new Error('The key store does not answer');
  };
  secureStore.getItem.mockReturnValue(key).mockImplementationOnce(fail);
  expect(start().readValue('FMCG_STORE_ID')).toBe('70011');

  secureStore.getItem.mockImplementation(fail);
  expect(start().readValue('FMCG_STORE_ID')).toBeUndefined();
});
