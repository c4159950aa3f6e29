import type { CartProductEntry } from '@/contract/records/cart';
import { dispatch } from '@/core/state/store';
import { handleCartSetProductsList } from '@/goods/rules/cart/lines/handleCartSetProductsList';
import { withQuantity } from '@/goods/rules/cart/lines/lineQuantity';
import { updateProductCart } from '@/goods/state/myCartSlice';
import { upsertCartHandler } from './upsertCartHandler';

/** Changes a screen's own list of products instead of the cart. */
export type SetProductsList = NonNullable<Parameters<typeof handleCartSetProductsList>[0]['setProductsList']>;

interface LineChange {
  item: CartProductEntry;
  quantity: number;
  setProductsList?: SetProductsList;
  /**
   * If true, the app checks whether the product can still be ordered. If it can't, the cart stays the same, and a
   * message tells the owner.
   */
  isChecked?: boolean;
  /** Runs just before the cart changes. */
  onAccepted?: () => void;
}

/** Changes the quantity of a line, in the cart or in the list of the screen that shows the line. */
export const changeLine = async ({ item, quantity, setProductsList, isChecked, onAccepted }: LineChange) => {
  const entry = withQuantity(item, quantity);
  const { productInfo, amount } = entry;
  if (setProductsList) {
    const change = { productId: productInfo.id, newQuantity: quantity, newAmount: amount, productInfo };
    return handleCartSetProductsList({ setProductsList, ...change });
  }
  const data = { [productInfo.id]: entry };
  const accept = () => {
    onAccepted?.();
    dispatch(updateProductCart(data));
  };
  if (isChecked) await upsertCartHandler({ data, successAddToCartCallback: accept, hasToast: true });
  else accept();
};
