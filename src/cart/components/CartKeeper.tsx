import { useEffect } from 'react';
import { keepCart } from '@/cart/requests/keepCart';
import { AddToCartPopUp } from './AddToCartPopUp';

/** Keeps the cart while an owner is signed in, and shows over all screens what comes into it. */
export const CartKeeper = () => {
  useEffect(keepCart, []);
  return <AddToCartPopUp position="bottom" />;
};
