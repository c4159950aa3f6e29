import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { navigateToValuroHome } from './requests/getStoreSkus';
import { getStoreStatus } from './requests/getStoreStatus';

export const links = {
  navigateToValuroHome,
  navigateToMiraboHome: getStoreStatus,
  navigateToRewardsList: () => navigate('MyRewards'),
  /** If the stored status can't be parsed, this throws, and the link does nothing. */
  navigateToMyLoyaltyStatus: () => {
    const stored = keyValueStore.get(storageKeys.LOYALTY_STATUS);
    navigate('MyLoyaltyStatus', { loyaltyStatus: stored ? JSON.parse(String(stored)) : undefined });
  },
};
