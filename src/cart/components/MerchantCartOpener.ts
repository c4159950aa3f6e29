import { useEffect } from 'react';
import type { StackPlan } from '@/core/feature';

/** Opens one merchant's cart for each request. A new `id` means a new request, not just another render. */
export const MerchantCartOpener: NonNullable<StackPlan<'CartStack'>['Guide']> = ({ opened, navigation }) => {
  const { merchantName, merchantId, id } = opened;
  useEffect(() => {
    if (merchantName && merchantId && id) navigation.navigate('OrderPerMerchant', { merchantName, merchantId });
  }, [navigation, merchantName, merchantId, id]);
  return null;
};
