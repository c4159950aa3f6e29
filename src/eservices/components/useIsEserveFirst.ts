import { useSelector } from 'react-redux';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { useStoredRecord } from '@/core/keyValueStore';
import { isEserveFirstExperience } from '@/eservices/rules/isEserveFirstExperience';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';

/** Returns the store's type, and whether the store sees e-services first. */
export const useIsEserveFirst = () => {
  const { store_type } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const { ORDERS } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  return { isEserveFirst: isEserveFirstExperience(ORDERS, store_type), storeType: store_type };
};
