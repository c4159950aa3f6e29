import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { readDeviceId } from '@/platform/device/deviceInfo';
import { uniqueId } from '@/platform/device/uniqueId';
import { getProfile } from '@/profile/rules/profile';

const { DEVICE_ID, FMCG_ACCOUNT_ID, FMCG_STORE_ID, IS_DATA_MIGRATED, IS_UPDATES } = storageKeys;

/** The id by which services know this device. One that had to be made up stays the same. */
export const keepDeviceId = () =>
  keyValueStore.set(DEVICE_ID, readDeviceId() || keyValueStore.get(DEVICE_ID) || uniqueId());

/** Earlier versions kept the store's ids in the profile alone. */
export const migrateProfileDetailsToKeyValueStore = () => {
  const { fmcg_account_id, fmcg_store_id = '' } = getProfile();
  keyValueStore.multiSet([
    [FMCG_ACCOUNT_ID, fmcg_account_id],
    [FMCG_STORE_ID, fmcg_store_id],
    [IS_UPDATES, '0'],
    [IS_DATA_MIGRATED, 'true'],
  ]);
};
