import { getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';

export const navigateToRequestCreditLimit = () => navigate('RequestCreditLimit', { screen: 'ChooseCreditLine' });

const navigateToPayOutboundMerchantList = () =>
  navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });

export const links = {
  navigateToRequestCreditLimit,
  navigateToPayOutboundMerchantList,
  /** Owners are shown once how it works. */
  navigateToPaySupplierEducation: () => {
    if (keyValueStore.getBoolean(storageKeys.IS_SCAN2PAY_SUPPLIERS_ONBOARDED)) navigateToPayOutboundMerchantList();
    else navigate('LD2AwarenessStack');
  },
};
