import { useEffect } from 'react';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { Navigation } from '@/core/navigation';

/** Leaves a payment screen if there is nobody to pay. After a reload, the app has forgotten the purchase. */
export const useLeaveWithoutPayee = (navigation: Navigation) => {
  const { merchantId, selectedMerchant } = usePaymentDetailsSelector().selectedMerchantData;
  const isLost = !merchantId && !selectedMerchant;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
};
