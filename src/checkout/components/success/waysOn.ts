import { setTTIStartTimes } from '@/analytics/timing';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { DataContext } from '@/catalog/state/dataContext';
import type { PlacedOrder } from '@/contract/records/order';
import { storageKeys } from '@/contract/storageKeys';
import { navigate, resetToApp } from '@/core/navigation';

/** Home. For a store with one supplier, that is where it buys. */
export const leaveForHome = () => {
  resetToApp();
  const [only, ...others] = DataContext.get().merchants;
  if (only && !others.length) navigateToMerchantHome({ merchant: only });
};

/** The order itself, with nothing of its purchase below. */
export const trackOrder = ({ id = '', parcels = [] }: Partial<PlacedOrder> = {}) => {
  setTTIStartTimes({ startTimeKeys: [storageKeys.TTI_START_INVOICE_ACTIVITY] });
  resetToApp();
  navigate('AccountOrderDetails', {
    orderDetails: false,
    from: '',
    orderUuid: id,
    fromDeepLink: false,
    isFromOrders: true,
    merchantOrderId: parcels[0]?.parcelId ?? '',
    fmcgOrderId: '',
  });
};
