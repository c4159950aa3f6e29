import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';

const navigateToPayOutboundMerchantList = () =>
  navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });

export const links = {
  navigateToPayOutboundMerchantList,
  /** An owner who hasn't taken the tour sees the tour first. */
  navigateToPaySupplierEducation: () => {
    if (arePaySuppliersUnlocked()) navigateToPayOutboundMerchantList();
    else navigate('LD2AwarenessStack');
  },
};
