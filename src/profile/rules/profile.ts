import { storageKeys } from '@/contract/names/storageKeys';
import type { ProfileRecord } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { describeProfile } from '@/core/values/profile';

/** The signed-in store as the device keeps it. Every call reads anew, and gives empty values without a profile. */
export const getProfile = () => describeProfile(keyValueStore.getJSONObject<ProfileRecord>(storageKeys.PROFILE));
