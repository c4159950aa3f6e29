import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getProfileStatus } from './storeProfileUpgradeHelpers';

const complete = {
  name: 'Rosa',
  photo: 'a.jpg',
  store_format: 'SARI_SARI',
  address: '1 Mabini St.',
  point_x: '121.05',
  point_y: '14.6',
  cluster_id: 12,
};

test.each([
  ['nothing', undefined, true, true],
  ['all', complete, false, false],
  ['no area of delivery', { ...complete, cluster_id: 0 }, false, true],
  ['no place on the map', { ...complete, point_x: 0 }, true, true],
])('a profile with %s is incomplete for e-services and for orders as told', (_, profile, forServices, forOrders) => {
  keyValueStore.set(storageKeys.STORE_PROFILE, profile ? JSON.stringify(profile) : '');
  expect([getProfileStatus('eservice'), getProfileStatus()]).toEqual([forServices, forOrders]);
});
