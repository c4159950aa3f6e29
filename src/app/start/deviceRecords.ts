import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { onSignedOut } from '@/core/session';
import { readDeviceId } from '@/platform/device/deviceInfo';
import { uniqueId } from '@/platform/device/uniqueId';
import { recordError } from '@/platform/vendors/crashReports';
import { getProfile } from '@/profile/rules/profile';

const { DEVICE_ID, FMCG_ACCOUNT_ID, FMCG_STORE_ID, IS_DATA_MIGRATED, IS_UPDATES } = storageKeys;

/** The id by which services know this device. One that had to be made up stays the same. */
export const keepDeviceId = () =>
  keyValueStore.set(DEVICE_ID, readDeviceId() || keyValueStore.get(DEVICE_ID) || uniqueId());

/** The next owner must not be shown the messages of this one. */
onSignedOut(() => void import('@/platform/messages/push').then((push) => push.giveUpPushToken()).catch(recordError));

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
