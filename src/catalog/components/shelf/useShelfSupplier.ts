import { useCallback, useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useGetCategories } from '@/catalog/requests/categories';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { categoryParameters } from '@/catalog/rules/listParameters';
import { getMerchant } from '@/catalog/rules/merchantHelpers';
import { findLinkedShelf } from '@/catalog/rules/shelf/linkedShelf';
import { activeMerchantSlice, updateActiveMerchant } from '@/catalog/state/activeMerchantSlice';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import type { CategoryRecord } from '@/contract/records/category';
import type { Navigation } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { dispatch, read } from '@/core/store';
import { isEmpty } from '@/core/values/isEmpty';

/**
 * Keeps the supplier of what is open the active one, to whom categories and cart belong, and looks up what a link leads
 * to. Gives what the shelf still waits for.
 */
export const useShelfSupplier = (params: RouteParams<'ProductShelfUI'>, navigation: Navigation) => {
  const merchants = useGetMerchants();
  const categories = useGetCategories();
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const { categoryDetails, merchantId, categoryId } = params;
  const isWaiting = isEmpty(categoryDetails);

  const linked = useMemo(
    () =>
      isWaiting && merchants.data && categories.data
        ? findLinkedShelf(
            { merchantId, categoryId },
            { merchants: merchants.data, categories: categories.data, recommendations },
          )
        : undefined,
    [isWaiting, merchants.data, categories.data, recommendations, merchantId, categoryId],
  );
  useEffect(() => {
    if (linked?.category) navigation.setParams(categoryParameters(linked.category));
  }, [linked, navigation]);

  const ownId = (categoryDetails as Partial<CategoryRecord> | undefined)?.merchant_id ?? undefined;
  const supplier = linked?.merchant ?? (ownId ? getMerchant(ownId, merchants.data) : undefined);
  useScreenFocusEffect(
    useCallback(() => {
      if (supplier && supplier.id !== read(activeMerchantSlice.selectors.merchant).id) {
        dispatch(updateActiveMerchant(supplier));
      }
    }, [supplier]),
  );

  const reload = async () => {
    const missing = [merchants, categories].filter(({ status }) => status === 'failed');
    await Promise.all(missing.map((one) => one.reload()));
  };
  const states = [merchants.status, categories.status];
  if (!isWaiting || (linked && !linked.category)) return { status: 'loaded', data: true, reload } as const;
  return { status: states.includes('failed') ? 'failed' : 'loading', reload } as const;
};
