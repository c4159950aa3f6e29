import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';

const { STORE_PROFILE, STORE_NAME, ADDRESS, GSTIN } = storageKeys;

/** Keeps what the services know of the signed-in store. What is read by itself as well is written nowhere else. */
export const keepStoredStore = (profile: StoreProfile) =>
  keyValueStore.multiSet([
    [STORE_PROFILE, JSON.stringify(profile)],
    [STORE_NAME, profile.name ?? ''],
    [ADDRESS, profile.address ?? ''],
    [GSTIN, profile.gstin ?? ''],
  ]);

/** Lays a change over it that the services have taken. */
export const changeStoredStore = (changes: StoreProfile) =>
  keepStoredStore({ ...keyValueStore.getJSONObject<StoreProfile>(STORE_PROFILE), ...changes });
