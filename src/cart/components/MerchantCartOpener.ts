import { useEffect } from 'react';
import type { StackPlan } from '@/core/feature';
import { followLink } from '@/core/navigation';

/** Opens the cart of the merchant in the route's parameters. A new `id` opens it again, even for the same merchant. */
export const MerchantCartOpener: NonNullable<StackPlan<'CartStack'>['Guide']> = ({ opened, navigation }) => {
  const { merchantName, merchantId, id } = opened;
  useEffect(() => {
    if (!merchantName || !merchantId || !id) return;
    const open = () => navigation.navigate('OrderPerMerchant', { merchantName, merchantId });
    // If an order is open in this stack, it stays open below the cart.
    if (navigation.getState().index > 0) followLink(open);
    else open();
  }, [navigation, merchantName, merchantId, id]);
  return null;
};
