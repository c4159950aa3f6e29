const isStatus = (expected: string) => (status: unknown) =>
  typeof status === 'string' && status.toUpperCase() === expected;

/** `isActive`, `isBlocked` and `isInActive` check the status of one of the store's services. */
export const isActive = isStatus('ACTIVE');
export const isBlocked = isStatus('BLOCKED');
export const isInActive = isStatus('INACTIVE');

/** A "NORMAL" store can order stock. Stores of other types can only sell e-services. */
export const isServiceableStores = (storeType: unknown) => storeType === 'NORMAL';
export const isEserveStore = (storeType: unknown) => storeType === 'ESERV';
export const isUnserviceableStores = (storeType: unknown) => isEserveStore(storeType) || storeType === 'LD3';
