import { useEffect } from 'react';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { Navigation } from '@/core/navigation';

/** Leaves a payment screen if there is nobody to pay, because a reload has made the app forget the purchase. */
export const useLeaveWithoutPayee = (navigation: Navigation) => {
  const { merchantId, selectedMerchant } = usePaymentDetailsSelector().selectedMerchantData;
  const isLost = !merchantId && !selectedMerchant;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
};
