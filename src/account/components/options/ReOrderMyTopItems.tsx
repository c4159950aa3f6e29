import { useState } from 'react';
import { useSelector } from 'react-redux';
import { OrderingComingSoon } from '@/account/components/OrderingComingSoon';
import { screenHistory } from '@/analytics/screenHistory';
import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { isActive, isUnserviceableStores } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { AccountOption, type AccountOptionProps } from './AccountOption';

const leadOn = () => {
  const { store_type } = keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
  if (isUnserviceableStores(store_type)) {
    navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });
  } else navigate('Products', { screen: 'ProductHome' });
};

/** A row that opens the screen where an order starts. If the store can't order yet, a message says so. */
export const ReOrderMyTopItems = (option: AccountOptionProps) => {
  const { FMCG } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const [isRefused, setRefused] = useState(false);
  return (
    <>
      <AccountOption {...option} handlePress={() => (isActive(FMCG) ? navigateToBuyLandingPage() : setRefused(true))} />
      {isRefused && (
        <OrderingComingSoon
          screenName={screenHistory().currentScreen}
          onClose={() => setRefused(false)}
          leadOn={leadOn}
        />
      )}
    </>
  );
};
