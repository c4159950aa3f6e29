import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { useShared } from '@/core/state/sharedContext';
import { getMultiCartCheckoutPayload } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';

/**
 * Returns a function that turns the cart into one order for each supplier. The new orders keep the owner's choices from
 * the `previous` orders.
 */
export const useMultiCartOrderPayload = () => {
  const cart = useSelector(myCartSlice.selectors.objProductList);
  const merchants = useShared(DataContext, (data) => data.merchants);
  const resolveMultiCartCheckoutPayload = useCallback(
    (previous: readonly MerchantOrderPayload[] = []) => {
      const entries = Object.values(cart);
      const carts = merchants.map((merchant) => ({
        ...merchant,
        productList: entries.filter(({ merchant_id }) => merchant_id === merchant.id),
      }));
      return getMultiCartCheckoutPayload(
        carts.filter(({ productList }) => productList.length > 0),
        previous,
      );
    },
    [cart, merchants],
  );
  return { resolveMultiCartCheckoutPayload };
};
