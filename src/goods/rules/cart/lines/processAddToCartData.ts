import type { CartEntries, CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { toCartEntry } from './cartEntry';

interface Chosen {
  /** Each product has the quantity that the owner chose. */
  products: readonly ProductRecord[];
  /** The cart. Products that are already in it keep the time when they were added. */
  objProductList?: CartEntries | readonly CartProductEntry[];
}

export const byProductId = (entries: CartEntries | readonly CartProductEntry[]) =>
  new Map(Object.values(entries).map((entry: CartProductEntry) => [entry.productInfo.id, entry]));

/** Cart entries by product id, for all products with a quantity above 0. */
export const processAddToCartData = ({ products, objProductList = {} }: Chosen): CartEntries => {
  const cart = byProductId(objProductList);
  return Object.fromEntries(
    products
      .filter(({ quantity }) => toNumber(quantity) > 0)
      .map((product) => {
        const { id = '', quantity, discountRate: discount } = product;
        return [id, toCartEntry(product, { quantity: toNumber(quantity), discount, known: cart.get(id) })];
      }),
  );
};
