import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { updateTierDetails, upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';
import { getStoreDetails, isStoreComplete } from './storeDetails';

connectSlices(upgradeProfileSlice);

const whole = {
  name: 'Aling Rosa',
  photo: 'front.svg',
  store_format: 'Sari-sari',
  address: '14 Mabini',
  cluster_id: '12',
  home_details: '14',
  subdivision: 'Villa Luz',
};
const { IS_DONE_COMPLETE_STORE_PROFILE: isDone, IS_DONE_COMPLETE_STORE_PROFILE_WEBFORM: isFormDone } = storageKeys;

test.each([
  ['a silver store that is reached', '1', whole, '', true],
  ['a silver store that nobody delivers to', '1', { ...whole, cluster_id: '0' }, '', false],
  ['a gold store', '2', whole, '', false],
  ['one that has completed its profile without a subdivision', '2', { ...whole, subdivision: '' }, isDone, true],
  ['one that has sent the form, and lacks all else', '0', {}, isFormDone, true],
])('%s', (_, code, profile, mark, expected) => {
  keyValueStore.clearAll();
  keyValueStore.set(storageKeys.STORE_PROFILE, JSON.stringify(profile));
  if (mark) keyValueStore.set(mark, true);
  dispatch(updateTierDetails({ code }));
  expect(isStoreComplete(getStoreDetails())).toBe(expected);
});

test('if stores have no tiers, all details are required once', () => {
  keyValueStore.clearAll();
  const tiers = jest.replaceProperty(envConfig, 'IS_TIERS_DISABLED', true as never);
  const isComplete = (profile: object) => {
    keyValueStore.set(storageKeys.STORE_PROFILE, JSON.stringify(profile));
    return isStoreComplete(getStoreDetails());
  };
  expect(isComplete(whole)).toBe(true);
  expect(isComplete({ ...whole, subdivision: '' })).toBe(false);
  expect(isComplete({ ...whole, cluster_id: '' })).toBe(false);
  keyValueStore.set(isDone, true);
  expect(isComplete({ ...whole, subdivision: '' })).toBe(true);
  expect(isComplete({ ...whole, cluster_id: '' })).toBe(false);
  tiers.restore();
});
