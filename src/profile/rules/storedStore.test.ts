import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { saveStoreProfile } from './storedStore';

test('a profile without a tax number keeps the one that the owner has entered', () => {
  const saved = ['22AAAAA0000A1Z5', undefined, '33BBBBB1111B2Z6'].map((gstin) => {
    saveStoreProfile({ name: 'Luz', gstin });
    return keyValueStore.get(storageKeys.GSTIN);
  });
  expect(saved).toEqual(['22AAAAA0000A1Z5', '22AAAAA0000A1Z5', '33BBBBB1111B2Z6']);
});
