import { useEffect } from 'react';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { Navigation } from '@/core/navigation';

/** Leaves a payment screen that has nobody to pay: after a reload the purchase is forgotten. */
export const usePayee = (navigation: Navigation) => {
  const { merchantId, selectedMerchant } = usePaymentDetailsSelector().selectedMerchantData;
  const isLost = !merchantId && !selectedMerchant;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
};
