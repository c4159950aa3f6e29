import { deviceKeys, storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';

/** Values that stay after a sign-out, because they belong to the phone or help its owner to sign in again. */
const lasting = new Set<string>([
  ...deviceKeys,
  storageKeys.CONTACT_NO,
  storageKeys.DELIVERY_PRIORITY_FEE,
  storageKeys.DEVICE_INTELLIGENCE,
  storageKeys.DEVICE_STATUS_ACCOUNT,
  storageKeys.IS_CASH_MANAGER_CASH_ON_HAND_SHOWN,
  storageKeys.IS_CASH_MANAGER_GUIDE_SHOWN,
  storageKeys.IS_CASH_MANAGER_INTRO_SHOWN,
  storageKeys.IS_CASH_MANAGER_SURVEY_SHOWN,
  storageKeys.IS_DATA_MIGRATED,
  storageKeys.IS_UPDATES,
  storageKeys.LOCALITY_LAST_UPDATED_AT,
  storageKeys.REFERRER_CODE,
  storageKeys.SHOULD_APP_UPDATE,
]);

const { ACCCESS_TOKEN, REFRESH_TOKEN, PROFILE_DETAILS, MERCHANTS, PRODUCT_CATALOG, IS_NEW_SELF_SIGNUP } = envConfig;

/** A key such as "wallet_7" stores that the owner has accepted the terms of wallet 7. */
const walletKeyPrefix = 'wallet_';

/** Removes the values that the device stores for the account, so that the next account starts clean. */
export const forgetAccount = () =>
  keyValueStore.multiRemove([
    ACCCESS_TOKEN,
    REFRESH_TOKEN,
    PROFILE_DETAILS,
    MERCHANTS,
    PRODUCT_CATALOG,
    IS_NEW_SELF_SIGNUP,
    'MOBILE_NUMBER',
    ...Object.values(storageKeys).filter((key) => !lasting.has(key)),
    ...keyValueStore.keys().filter((key) => key.startsWith(walletKeyPrefix)),
  ]);
