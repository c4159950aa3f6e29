import { storageKeys } from '@/contract/names/storageKeys';
import * as device from '@/platform/storage/keyValue';
import { keyValueStore, persistStorageAdapter } from './keyValueStore';

const { set, get, getBoolean, multiSet, multiGet, multiRemove, getJSONObject } = keyValueStore;
const key = storageKeys.STORE_NAME;

afterEach(() => {
  jest.restoreAllMocks();
  keyValueStore.clearAll();
});

test.each([
  ['Aling Nena', 'Aling Nena'],
  ['', ''],
  ['0', '0'],
  ['true', 'true'],
  [5, 5],
  [0.1, 0.1],
  [0, ''],
  [true, ''],
])('%p reads as %p', (value, read) => {
  set(key, value);
  expect(get(key)).toBe(read);
});

test('only a stored boolean is read as a boolean', () => {
  multiSet([
    ['on', true],
    ['off', false],
    ['text', 'true'],
  ]);
  expect(['on', 'off', 'text', 'none'].map(getBoolean)).toEqual([true, false, undefined, undefined]);
});

test('a value that cannot be stored, and a full device, leave the key as it was', () => {
  set(key, 'Aling Nena');
  multiSet([
    [key, undefined],
    [key, { a: 1 }],
  ]);
  jest.spyOn(device, 'writeValue').mockImplementation(() => {
    throw new Error('full');
  });
  set(key, 'Mang Berto');
  expect(get(key)).toBe('Aling Nena');
});

test('lists of keys are read, and removed, together', () => {
  multiSet([
    ['a', '1'],
    ['b', 2],
  ]);
  expect(multiGet(['b', 'a', 'c'])).toEqual([
    ['b', 2],
    ['a', '1'],
    ['c', ''],
  ]);
  multiRemove(['a', 'b']);
  expect(multiGet(['a', 'b'])).toEqual([
    ['a', ''],
    ['b', ''],
  ]);
  expect(multiGet([])).toEqual([]);
});

test.each([
  ['{"id":7}', { id: 7 }],
  ['[1]', {}],
  ['null', {}],
  ['no record', {}],
])('%p holds the record %p', (text, record) => {
  set(key, text);
  expect(getJSONObject(key)).toEqual(record);
});

test('saving the state on a full device is rejected, never thrown', async () => {
  expect(await persistStorageAdapter.setItem('persist:cart', '{}')).toBe(true);
  jest.spyOn(device, 'writeValue').mockImplementation(() => {
    throw new Error('full');
  });
  await expect(persistStorageAdapter.setItem('persist:cart', '{"a":1}')).rejects.toThrow('full');
  set('count', 3);
  expect(await persistStorageAdapter.getItem('persist:cart')).toBe('{}');
});
