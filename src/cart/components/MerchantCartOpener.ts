import { useEffect } from 'react';
import type { StackPlan } from '@/core/feature';

/** Opens one merchant's cart each time the cart is asked for it; `id` tells a new request from a redraw. */
export const MerchantCartOpener: NonNullable<StackPlan<'CartStack'>['Guide']> = ({ opened, navigation }) => {
  const { merchantName, merchantId, id } = opened;
  useEffect(() => {
    if (merchantName && merchantId && id) navigation.navigate('OrderPerMerchant', { merchantName, merchantId });
  }, [navigation, merchantName, merchantId, id]);
  return null;
};
