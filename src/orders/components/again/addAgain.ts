import { screenNames } from '@/contract/names/screenNames';
import type { CartEntries } from '@/contract/records/cart';
import { dispatch } from '@/core/state/store';
import { reportAddedFromList } from '@/goods/components/adding/addToCartEvent';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { addToCart } from '@/goods/state/myCartSlice';

/**
 * Puts the chosen products of an earlier order into the cart. For a product that is already there, the new quantity
 * replaces the old one.
 */
export const addAgain = (data: CartEntries, onAdded: () => void) =>
  upsertCartHandler({
    data,
    hasToast: true,
    successAddToCartCallback: () => {
      // Send the events before the cart changes, because they describe the old cart.
      for (const { productInfo } of Object.values(data))
        reportAddedFromList(productInfo, screenNames.PreviouslyOrderedItems);
      dispatch(addToCart(data));
      onAdded();
    },
  });
