import type { CartEntries } from '@/contract/records/cart';
import { dispatch, read } from '@/core/state/store';
import { isSame } from '@/core/values/isSame';
import { addToCart, myCartSlice } from './myCartSlice';

/**
 * Puts only changed entries into the cart, because the app checks the cart and sends it to the service after each
 * change.
 */
export const putChangedEntries = (entries: CartEntries) => {
  const cart = read(myCartSlice.selectors.objProductList);
  const changed = Object.entries(entries).filter(([id, entry]) => !isSame(cart[id], entry));
  if (changed.length > 0) dispatch(addToCart(Object.fromEntries(changed)));
};
