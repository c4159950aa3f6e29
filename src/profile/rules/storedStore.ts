import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';

const { STORE_PROFILE, STORE_NAME, ADDRESS, GSTIN } = storageKeys;

/**
 * Saves the profile of the signed-in store on the phone. The store's name, address and tax number are also saved under
 * their own keys. Only this function may write them, so that they always match the profile.
 */
export const saveStoreProfile = (profile: StoreProfile) =>
  keyValueStore.multiSet([
    [STORE_PROFILE, JSON.stringify(profile)],
    [STORE_NAME, profile.name ?? ''],
    [ADDRESS, profile.address ?? ''],
    // The services may leave the tax number out. Then keep the one that the owner has entered.
    [GSTIN, profile.gstin],
  ]);

/** Adds changes to the stored profile after the services have accepted them. */
export const updateSavedStoreProfile = (changes: StoreProfile) =>
  saveStoreProfile({ ...keyValueStore.getJSONObject<StoreProfile>(STORE_PROFILE), ...changes });
