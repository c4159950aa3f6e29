import { useEffect } from 'react';
import { keepCart } from '@/cart/requests/keepCart';
import { refreshCart } from '@/cart/requests/refreshCart';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { AddToCartPopUp } from './AddToCartPopUp';

/** Keeps the cart up to date while an owner is signed in, and shows newly added products over all screens. */
export const CartKeeper = () => {
  const steps = useLoadsAtStart({ refreshCart });
  useEffect(() => keepCart(steps.refreshCart), []);
  return <AddToCartPopUp position="bottom" />;
};
