import { isActive, isUnserviceableStores } from '@/profile/rules/storeStatus';

/** True for a store that can't order stock. The app shows e-services first to such a store. */
export const isEserveFirstExperience = (ordersStatus: unknown, storeType: unknown) =>
  isUnserviceableStores(storeType) && !isActive(ordersStatus);
