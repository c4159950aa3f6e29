import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { readDeviceId } from '@/platform/device/deviceInfo';
import { uniqueId } from '@/platform/device/uniqueId';
import { getProfile } from '@/profile/rules/profile';

const { DEVICE_ID, FMCG_ACCOUNT_ID, FMCG_STORE_ID, IS_DATA_MIGRATED, IS_UPDATES } = storageKeys;

/** Stores the id by which services know this device. If the device has no id, the app creates one and keeps it. */
export const keepDeviceId = () =>
  keyValueStore.set(DEVICE_ID, readDeviceId() || keyValueStore.get(DEVICE_ID) || uniqueId());

/** Copies the store's ids to the key-value store, because earlier versions kept them only in the profile. */
export const migrateProfileDetailsToKeyValueStore = () => {
  const { fmcg_account_id, fmcg_store_id = '' } = getProfile();
  keyValueStore.multiSet([
    [FMCG_ACCOUNT_ID, fmcg_account_id],
    [FMCG_STORE_ID, fmcg_store_id],
    [IS_UPDATES, '0'],
    [IS_DATA_MIGRATED, 'true'],
  ]);
};
