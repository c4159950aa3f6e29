import { useEffect } from 'react';
import { AddToCartPopUp } from '@/cart/components/popUp/AddToCartPopUp';
import { keepCart } from '@/cart/requests/keepCart';

/** Keeps the cart while an owner is signed in, and shows over all screens what comes into it. */
export const CartKeeper = () => {
  useEffect(keepCart, []);
  return <AddToCartPopUp position="bottom" />;
};
