import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';

export const navigateToRequestCreditLimit = () => navigate('RequestCreditLimit', { screen: 'ChooseCreditLine' });

const navigateToPayOutboundMerchantList = () =>
  navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });

export const links = {
  navigateToRequestCreditLimit,
  navigateToPayOutboundMerchantList,
  /** Owners are shown once how it works. */
  navigateToPaySupplierEducation: () => {
    if (arePaySuppliersUnlocked()) navigateToPayOutboundMerchantList();
    else navigate('LD2AwarenessStack');
  },
};
