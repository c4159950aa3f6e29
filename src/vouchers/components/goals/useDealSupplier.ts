import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { VoucherRecord } from '@/contract/records/voucher';
import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { remainingCarts } from '@/goods/rules/cart/remainingCarts';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';

/**
 * Returns the id of the supplier whose cart counts towards a deal. If the deal names no supplier, this hook compares
 * the suppliers whose goods the app's maker delivers. It then returns the supplier with the largest cart.
 */
export const useDealSupplier = (deal?: VoucherRecord) => {
  const cart = useSelector(myCartSlice.selectors.objProductList);
  const merchants = useShared(DataContext, (data) => data.merchants);
  const named = deal && String(deal.merchant_id ?? '');
  return useMemo(
    () =>
      named === ''
        ? (remainingCarts(cart, merchants).find(isZentaroFulFillment)?.id ?? envConfig.ZT_DEFAULT_MERCHANT_ID)
        : named,
    [named, cart, merchants],
  );
};
