import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

type CartEntries = Readonly<Record<string, CartProductEntry>>;

interface Chosen {
  /** With the quantity that was chosen of each. */
  products: readonly ProductRecord[];
  /** The cart: what is in it already keeps its age. */
  objProductList?: CartEntries;
}

/** Cart entries for all products of which some were chosen, by the product's id. */
export const processAddToCartData = ({ products, objProductList = {} }: Chosen): CartEntries => {
  const now = String(Date.now());
  const chosen = products.filter(({ quantity }) => toNumber(quantity) > 0);
  return Object.fromEntries(
    chosen.map((product) => {
      const { id, price, discountRate, merchant_id = '', fromCashbackBundle = false, isDiscoveryItem } = product;
      const { addedAt = now, cart_item_birth = now } = objProductList[id] ?? {};
      const quantity = toNumber(product.quantity);
      const marks = { cart_item_birth, fromCashbackBundle, isDiscoveryItem };
      const amount = roundNumberToTwoDecimals(quantity * getDiscountedPrice(price, discountRate));
      return [id, { quantity, amount, productInfo: { ...product, ...marks }, merchant_id, addedAt, ...marks }];
    }),
  );
};
