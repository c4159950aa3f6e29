import type { CartListMerchant, CartProductEntry } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import { orderBy } from '@/core/values/orderBy';
import { productListTotalAmount } from './totals';

/** The suppliers whose goods are still in the cart. The supplier with the largest cart comes first. */
export const remainingCarts = (
  cart: Readonly<Record<string, CartProductEntry>>,
  merchants: readonly MerchantRecord[],
): CartListMerchant[] => {
  const entries = Object.values(cart);
  const carts = merchants
    .map((merchant) => ({
      ...merchant,
      productList: entries.filter(({ merchant_id }) => String(merchant_id) === String(merchant.id)),
    }))
    .filter(({ productList }) => productList.length);
  return orderBy(carts, [({ productList }) => productListTotalAmount(productList).amount], ['desc']);
};
