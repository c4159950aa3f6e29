import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { myCartSlice } from '@/cart/state/myCartSlice';
import { isZentaroFulFillment } from '@/catalog/rules/merchants/merchantHelpers';
import { DataContext } from '@/catalog/state/dataContext';
import { remainingCarts } from '@/checkout/rules/order/remainingCarts';
import type { VoucherRecord } from '@/contract/records/voucher';
import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';

/** Whose cart counts towards a deal: where it names nobody, the fullest of those that the maker delivers. */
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
