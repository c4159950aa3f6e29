import { createMMKV, existsMMKV } from 'react-native-mmkv';

test('what an earlier version kept in the clear moves into the encrypted store, and goes', () => {
  const plain = createMMKV({ id: 'mmkv.default' });
  plain.set('FMCG_STORE_ID', '70011');
  plain.set('BANNER_INDEX', 4);
  plain.set('IS_NEW_DEVICE', true);
  const { readValue } = require('./keyValue') as typeof import('./keyValue');
  expect(['FMCG_STORE_ID', 'BANNER_INDEX', 'IS_NEW_DEVICE'].map(readValue)).toEqual(['70011', 4, true]);
  expect(existsMMKV('mmkv.default')).toBe(false);
});
