import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { checkOutTicked } from './checkOutTicked';

jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));

test.each([
  ['that is complete', {}, 'OrderConfirm'],
  ['without an address', { address: '' }, 'CompleteStoreProfile'],
  ['to which nobody delivers', { cluster_id: '0' }, 'CompleteStoreProfile'],
])('the checkout of a store %s', (_, lacking, screen) => {
  const profile = { address: '12 Mabini St', cluster_id: '7', ...lacking };
  keyValueStore.set(storageKeys.STORE_PROFILE, JSON.stringify(profile));
  keyValueStore.set(storageKeys.STORE_PHOTO_PRESIGNED_URL, 'photo.jpg');
  checkOutTicked([]);
  expect(navigate).toHaveBeenLastCalledWith(screen, expect.anything());
});
