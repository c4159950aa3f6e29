import { addToCart } from '@/cart/state/myCartSlice';
import { updatePopUp } from '@/cart/state/productQuantitySlice';
import type { CartEntries } from '@/contract/records/cart';
import { dispatch } from '@/core/state/store';

/** Puts entries into the cart and shows the owner what came in. For the last step of `upsertCartHandler`. */
export const addToCartWithPopUp = (entries: CartEntries) => {
  dispatch(addToCart(entries));
  dispatch(updatePopUp({ showPopUp: true, popUpDetails: Object.values(entries) }));
};
