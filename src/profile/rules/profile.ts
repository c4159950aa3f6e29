import { storageKeys } from '@/contract/names/storageKeys';
import type { ProfileRecord } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { describeProfile } from '@/core/values/profile';

/** The signed-in store's profile on the device. Each call reads it again. Without a profile, its values are empty. */
export const getProfile = () => describeProfile(keyValueStore.getJSONObject<ProfileRecord>(storageKeys.PROFILE));
