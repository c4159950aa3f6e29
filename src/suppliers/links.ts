import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';

const navigateToPayOutboundMerchantList = () =>
  navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });

export const links = {
  navigateToPayOutboundMerchantList,
  /**
   * Opens the suppliers that the store can pay. An owner who hasn't taken the tour about paying suppliers sees that
   * tour instead.
   */
  navigateToPaySupplierEducation: () => {
    if (arePaySuppliersUnlocked()) navigateToPayOutboundMerchantList();
    else navigate('LD2AwarenessStack');
  },
};
