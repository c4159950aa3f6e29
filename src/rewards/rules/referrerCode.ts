import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';

/** The code of whoever has invited this store; empty when nobody has. */
export const getReferrerCode = () => String(keyValueStore.get(storageKeys.REFERRER_CODE));

export const removeReferrerCode = () => keyValueStore.deleteItem(storageKeys.REFERRER_CODE);
