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
 * The supplier whose cart counts towards a deal. If the deal names no supplier, this is the supplier with the largest
 * cart of those whose goods the app's maker delivers.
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
