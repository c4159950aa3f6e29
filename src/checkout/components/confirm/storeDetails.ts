import type { StoreDataObject } from '@/account/routes';
import { getStorePhoto } from '@/auth/state/signInMarks';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { PROFILE_UPGRADE_TIERS } from '@/profile/rules/accountUpgradeConstants';
import { missingSteps } from '@/profile/rules/completion';
import { isServed } from '@/profile/rules/deliveryCluster';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';

const getStoreProfile = () => keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);

/** The known details of the store, in the shape that the form for missing details needs. */
export const getStoreDetails = (): StoreDataObject => {
  const { point_x, point_y, cluster_id, retailer_type, city, province, locality, ...profile } = getStoreProfile();
  return {
    photo: getStorePhoto(),
    point_x: point_x ?? '',
    point_y: point_y ?? '',
    cluster_id: cluster_id ?? '',
    retailer_type: retailer_type ?? '',
    city: city ?? '',
    province: province ?? '',
    locality: locality ?? '',
    store_address: profile.address ?? '',
    store_category_id: profile.store_category_id === undefined ? '' : String(profile.store_category_id),
    name: profile.name ?? '',
    store_format: profile.store_format ?? '',
  };
};

/** True if the form for the store's details still has something to ask. */
export const areDetailsMissing = () =>
  missingSteps({ store: getStoreProfile(), photo: getStorePhoto(), gstin: '' }).length > 0;

/**
 * True if the store's details are enough for a delivery by the app's maker. An owner who completed them once isn't
 * asked again.
 */
export const isStoreComplete = ({ photo, store_address, name, store_format, cluster_id }: StoreDataObject) => {
  const wasCompleted = keyValueStore.getBoolean(storageKeys.IS_DONE_COMPLETE_STORE_PROFILE) === true;
  if (envConfig.IS_TIERS_DISABLED) {
    const { home_details, subdivision } = getStoreProfile();
    const asked = [photo, store_address, name, store_format, home_details, subdivision];
    return isServed(cluster_id) && (wasCompleted || !asked.some(isEmpty));
  }
  const { code } = read(upgradeProfileSlice.selectors.tier);
  return (
    (code === PROFILE_UPGRADE_TIERS.SILVER.code && isServed(cluster_id)) ||
    wasCompleted ||
    keyValueStore.getBoolean(storageKeys.IS_DONE_COMPLETE_STORE_PROFILE_WEBFORM) === true
  );
};
