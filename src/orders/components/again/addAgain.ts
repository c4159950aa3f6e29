import { screenNames } from '@/contract/names/screenNames';
import type { CartEntries } from '@/contract/records/cart';
import { dispatch } from '@/core/state/store';
import { tellPicked } from '@/goods/components/adding/addToCartEvent';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { addToCart } from '@/goods/state/myCartSlice';

/** Puts what was chosen of an earlier order into the cart, in place of what it has of the same products. */
export const addAgain = (data: CartEntries, onAdded: () => void) =>
  upsertCartHandler({
    data,
    hasToast: true,
    successAddToCartCallback: () => {
      // They tell of the cart as it was before.
      for (const { productInfo } of Object.values(data)) tellPicked(productInfo, screenNames.PreviouslyOrderedItems);
      dispatch(addToCart(data));
      onAdded();
    },
  });
