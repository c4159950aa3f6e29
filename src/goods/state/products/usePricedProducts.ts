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
 * Products that a screen holds itself, at the prices of this moment: for lists that stay open while promotions come,
 * begin and end. Those whose price stays the same stay the same records.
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
