import { deviceKeys, storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';

/** Belongs to the phone, or helps its owner to sign in again. */
const lasting = new Set<string>([
  ...deviceKeys,
  storageKeys.CONTACT_NO,
  storageKeys.DEVICE_INTELLIGENCE,
  storageKeys.IS_DATA_MIGRATED,
  storageKeys.LOCALITY_LAST_UPDATED_AT,
  storageKeys.REFERRER_CODE,
  storageKeys.SHOULD_APP_UPDATE,
]);

const { ACCCESS_TOKEN, REFRESH_TOKEN, PROFILE_DETAILS, MERCHANTS, PRODUCT_CATALOG } = envConfig;

/** Removes all that the device keeps of the account, the tokens first, so that the next one starts clean. */
export const forgetAccount = () =>
  keyValueStore.multiRemove([
    ...[ACCCESS_TOKEN, REFRESH_TOKEN, PROFILE_DETAILS, MERCHANTS, PRODUCT_CATALOG, 'MOBILE_NUMBER'],
    ...Object.values(storageKeys).filter((key) => !lasting.has(key)),
  ]);
