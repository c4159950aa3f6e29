const isStatus = (expected: string) => (status: unknown) =>
  typeof status === 'string' && status.toUpperCase() === expected;

/** The status of one of the store's services. */
export const isActive = isStatus('ACTIVE');
export const isBlocked = isStatus('BLOCKED');
export const isInActive = isStatus('INACTIVE');

/** What the store's type allows: a "NORMAL" store orders stock, the others sell e-services alone. */
export const isServiceableStores = (storeType: unknown) => storeType === 'NORMAL';
export const isEserveStore = (storeType: unknown) => storeType === 'ESERV';
export const isUnserviceableStores = (storeType: unknown) => isEserveStore(storeType) || storeType === 'LD3';
