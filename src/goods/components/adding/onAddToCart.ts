import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { canBeChosen } from '@/goods/rules/cart/lines/refreshedEntries';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { texts } from '@/goods/texts';
import { Toast } from '@/ui/overlays/Toast';
import { addToCartWithPopUp } from './addToCartWithPopUp';
import { upsertCartHandler } from './upsertCartHandler';

interface Adding {
  /** The product, with the quantity to add. */
  product: ProductRecord;
  /** Called with true when the app starts to add the product, and with false at the end. */
  setIsAdding?: (isAdding: boolean) => void;
  /** Runs when the product is in the cart. */
  addToCartEventCb?: () => void;
}

const isRefused = (product: ProductRecord) => !canBeChosen(product) || toNumber(product.quantity) <= 0;

/** Puts one product into the cart, from a card on which the owner can't choose a quantity. */
export const onAddToCart = async ({ product, setIsAdding, addToCartEventCb }: Adding) => {
  setIsAdding?.(true);
  if (isRefused(product)) {
    Toast({ message: texts.UNABLE_TO_ADD_TO_CART });
  } else {
    const data = processAddToCartData({
      products: [product],
      objProductList: read(myCartSlice.selectors.objProductList),
    });
    await upsertCartHandler({
      data,
      hasToast: true,
      successAddToCartCallback: () => {
        addToCartWithPopUp(data);
        addToCartEventCb?.();
      },
    });
  }
  setIsAdding?.(false);
};
