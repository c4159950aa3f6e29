import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';

/** Whether the owner has seen the tour, after which suppliers can be paid. */
export const arePaySuppliersUnlocked = () =>
  keyValueStore.getBoolean(storageKeys.IS_SCAN2PAY_SUPPLIERS_ONBOARDED) ?? false;

export const unlockPaySuppliers = () => keyValueStore.set(storageKeys.IS_SCAN2PAY_SUPPLIERS_ONBOARDED, true);
