import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';

/** True if the owner has taken the tour. The owner can't pay suppliers before that. */
export const arePaySuppliersUnlocked = () =>
  keyValueStore.getBoolean(storageKeys.IS_SCAN2PAY_SUPPLIERS_ONBOARDED) ?? false;

export const unlockPaySuppliers = () => keyValueStore.set(storageKeys.IS_SCAN2PAY_SUPPLIERS_ONBOARDED, true);
