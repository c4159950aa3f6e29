import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';

/** The referral code of the owner who has invited this store, or an empty text. */
export const getReferrerCode = () => String(keyValueStore.get(storageKeys.REFERRER_CODE));

export const removeReferrerCode = () => keyValueStore.deleteItem(storageKeys.REFERRER_CODE);
