import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice, roundNumberToTwoDecimals } from '@/core/values/money';

interface Line {
  quantity: number;
  /** A percentage. */
  discount: unknown;
  /** The product's entry in the cart, if there is one. The new entry keeps the time when the product was added. */
  known?: CartProductEntry;
}

/** Always make cart entries with this function. It gives the entry and its product the same quantity and marks. */
export const toCartEntry = (product: ProductRecord, { quantity, discount, known }: Line): CartProductEntry => {
  const now = String(Date.now());
  const marks = {
    cart_item_birth: known?.cart_item_birth || now,
    fromCashbackBundle: product.fromCashbackBundle ?? known?.fromCashbackBundle ?? false,
    isDiscoveryItem: product.isDiscoveryItem ?? known?.isDiscoveryItem,
  };
  return {
    quantity,
    amount: roundNumberToTwoDecimals(quantity * getDiscountedPrice(product.price, discount)),
    productInfo: { ...product, quantity, ...marks },
    merchant_id: product.merchant_id ?? '',
    addedAt: known?.addedAt || now,
    ...marks,
  };
};
