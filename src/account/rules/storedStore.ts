import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';

const { STORE_PROFILE, GSTIN } = storageKeys;

/** Keeps what the services know of the signed-in store. */
export const keepStoredStore = (profile: StoreProfile) => {
  keyValueStore.set(STORE_PROFILE, JSON.stringify(profile));
  keyValueStore.set(GSTIN, profile.gstin ?? '');
};

/** Lays a change over it that the services have taken. */
export const changeStoredStore = (changes: StoreProfile) =>
  keepStoredStore({ ...keyValueStore.getJSONObject<StoreProfile>(STORE_PROFILE), ...changes });
