import type { CartListMerchant, CartProductEntry } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import { orderBy } from '@/core/values/orderBy';
import { productListTotalAmount } from './totals';

/** The suppliers of whom the cart still holds goods, the one with the largest cart first. */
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
