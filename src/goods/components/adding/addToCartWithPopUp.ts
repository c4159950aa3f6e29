import type { CartEntries } from '@/contract/records/cart';
import { dispatch } from '@/core/state/store';
import { addToCart } from '@/goods/state/myCartSlice';
import { updatePopUp } from '@/goods/state/productQuantitySlice';

/**
 * Puts entries into the cart and shows the owner what was added. Call it in the `successAddToCartCallback` of
 * `upsertCartHandler`.
 */
export const addToCartWithPopUp = (entries: CartEntries) => {
  dispatch(addToCart(entries));
  dispatch(updatePopUp({ showPopUp: true, popUpDetails: Object.values(entries) }));
};
