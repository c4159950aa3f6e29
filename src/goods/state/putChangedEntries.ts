import type { CartEntries } from '@/contract/records/cart';
import { dispatch, read } from '@/core/state/store';
import { isSame } from '@/core/values/isSame';
import { addToCart, myCartSlice } from './myCartSlice';

/** Puts only changed entries into the cart, because after each change the app checks, prices and sends it again. */
export const putChangedEntries = (entries: CartEntries) => {
  const cart = read(myCartSlice.selectors.objProductList);
  const changed = Object.entries(entries).filter(([id, entry]) => !isSame(cart[id], entry));
  if (changed.length > 0) dispatch(addToCart(Object.fromEntries(changed)));
};
