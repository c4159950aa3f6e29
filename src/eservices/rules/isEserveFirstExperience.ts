import { isActive, isUnserviceableStores } from '@/profile/rules/storeStatus';

/** A store that can't order stock sees e-services first. */
export const isEserveFirstExperience = (ordersStatus: unknown, storeType: unknown) =>
  isUnserviceableStores(storeType) && !isActive(ordersStatus);
