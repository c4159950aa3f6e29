import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProductRecord } from '@/contract/records/product';
import { useStoredValue } from '@/core/keyValueStore';
import { useShared } from '@/core/state/sharedContext';
import { getPromosMergedToProducts } from '@/goods/rules/products/getPromosMergedToProducts';
import { DataContext } from '@/goods/state/dataContext';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { completedCartRules, currentCircumstances } from './assortedProducts';

/**
 * A screen's own products, with current prices. Use it for lists that stay open while promotions start and end. For a
 * product that hasn't changed, it returns the same object.
 */
export const usePricedProducts = (products: readonly ProductRecord[]): readonly ProductRecord[] => {
  const { skuVouchers, isDoneFetching } = useSelector(vouchersSlice.selectors.all);
  useStoredValue(storageKeys.CRP_VOUCHERS_COMPLETION_STATUS);
  const rules = completedCartRules();
  const merchants = useShared(DataContext, (context) => context.merchants);
  return useMemo(
    () => (isDoneFetching ? getPromosMergedToProducts(products, skuVouchers, currentCircumstances()) : products),
    [products, skuVouchers, isDoneFetching, rules, merchants],
  );
};
