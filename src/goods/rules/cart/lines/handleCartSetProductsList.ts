import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';

type Row = Partial<CartProductEntry>;

interface Change {
  /** Changes a screen's own list, which the screen uses instead of the cart. */
  setProductsList?: (update: (list: readonly Row[]) => Row[]) => void;
  productId: string;
  newQuantity: number;
  newAmount: number;
  productInfo: ProductRecord;
}

/** Changes the quantity of one row in a screen's own list. */
export const handleCartSetProductsList = (change: Change) => {
  const { setProductsList, productId, newQuantity: quantity, newAmount: amount, productInfo } = change;
  setProductsList?.((list) =>
    list.map((row) =>
      row.productInfo?.id === productId ? { quantity, amount, productInfo: { ...productInfo, quantity } } : row,
    ),
  );
};
