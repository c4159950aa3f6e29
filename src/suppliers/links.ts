import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';

const navigateToPayOutboundMerchantList = () =>
  navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });

export const links = {
  navigateToPayOutboundMerchantList,
  /** Opens the list of suppliers that the store can pay. Before the first time, the owner takes a tour. */
  navigateToPaySupplierEducation: () => {
    if (arePaySuppliersUnlocked()) navigateToPayOutboundMerchantList();
    else navigate('LD2AwarenessStack');
  },
};
