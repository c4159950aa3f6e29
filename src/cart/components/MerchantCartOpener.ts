import { useEffect } from 'react';
import type { StackPlan } from '@/core/feature';

/** Opens the cart of the merchant in the route's parameters. A new `id` opens it again, even for the same merchant. */
export const MerchantCartOpener: NonNullable<StackPlan<'CartStack'>['Guide']> = ({ opened, navigation }) => {
  const { merchantName, merchantId, id } = opened;
  useEffect(() => {
    if (merchantName && merchantId && id) navigation.navigate('OrderPerMerchant', { merchantName, merchantId });
  }, [navigation, merchantName, merchantId, id]);
  return null;
};
