import {
  setShowCartFlashMessage,
  setShowCartFlashMessageDescription,
  setShowCartFlashMessageTitle,
} from '@/checkout/state/checkoutSlice';
import type { CartProductEntry } from '@/contract/records/cart';
import { dispatch, read } from '@/core/state/store';
import { reportAddedFromList } from '@/goods/components/adding/addToCartEvent';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';

interface Adding {
  /** The products to add, with the quantities that the owner has chosen. */
  entries: readonly CartProductEntry[];
  title: (count: number) => string;
  screenName: string;
  onAdded?: () => void;
}

/** Adds the products that the owner has chosen in a list. A message in the cart says how many were added. */
export const addChosen = ({ entries, title, screenName, onAdded }: Adding) => {
  const products = entries.map(({ productInfo }) => productInfo);
  const data = processAddToCartData({ products, objProductList: read(myCartSlice.selectors.objProductList) });
  const added = Object.values(data);
  return upsertCartHandler({
    data,
    hasToast: true,
    successAddToCartCallback: () => {
      dispatch(setShowCartFlashMessageTitle(title(added.length)));
      dispatch(setShowCartFlashMessageDescription(false));
      dispatch(setShowCartFlashMessage(true));
      dispatch(addToCart(data));
      for (const { productInfo } of added) reportAddedFromList(productInfo, screenName);
      onAdded?.();
    },
  });
};
