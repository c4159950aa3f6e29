import type { CartEntries } from '@/contract/records/cart';
import { dispatch, read } from '@/core/state/store';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { updatePopUp } from '@/goods/state/productQuantitySlice';
import { texts } from '@/goods/texts';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Puts entries into the cart and shows the owner what was added. Call it in the `successAddToCartCallback` of
 * `upsertCartHandler`.
 */
export const addToCartWithPopUp = (entries: CartEntries) => {
  const cart = read(myCartSlice.selectors.objProductList);
  // The quantity of an entry is a total, so the cart stays the same if it holds as many already.
  const added = Object.entries(entries).filter(([id, { quantity }]) => cart[id]?.quantity !== quantity);
  dispatch(addToCart(entries));
  dispatch(updatePopUp({ showPopUp: added.length > 0, popUpDetails: added.map(([, entry]) => entry) }));
  if (added.length) return;
  // There are no entries if everything has sold out while the owner answered a question.
  if (Object.keys(entries).length) Toast({ message: texts.ALREADY_IN_CART, kind: 'note' });
  else Toast({ message: texts.UNABLE_TO_ADD_TO_CART });
};
