import { useCallback, useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { handleRedirectToURL } from '@/catalog/components/merchants/handleRedirectToURL';
import { loadMissingCatalog } from '@/catalog/requests/atStart';
import { useGetCategories } from '@/catalog/requests/categories';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { categoryParameters } from '@/catalog/rules/listParameters';
import { findLinkedShelf } from '@/catalog/rules/shelf/linkedShelf';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import type { CategoryTile } from '@/contract/records/category';
import type { Navigation } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useScreenFocusEffect, useTellInFront } from '@/core/screenFocus';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { cartBonusCategory } from '@/goods/rules/categories/builtInCategories';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice, updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { canOpenWithoutPress } from '@/platform/links/openLink';

type ShelfParams = RouteParams<'ProductShelfUI'>;

/**
 * Finds the category and the supplier of a link, as soon as they have loaded. It also finds the supplier of the cart
 * bonus.
 */
const useLinkedShelf = ({ categoryDetails, merchantId, categoryId }: ShelfParams) => {
  const merchants = useGetMerchants();
  const categories = useGetCategories();
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const isNeeded = isEmpty(categoryDetails);
  const isOfNobody = isNeeded || categoryDetails?.id === cartBonusCategory.id;
  const linked = useMemo(
    () =>
      isOfNobody && merchants.data && categories.data
        ? findLinkedShelf(
            { merchantId, categoryId },
            { merchants: merchants.data, categories: categories.data, recommendations },
          )
        : undefined,
    [isOfNobody, merchants.data, categories.data, recommendations, merchantId, categoryId],
  );
  const isSettled = !isNeeded || (linked && (!linked.category || Boolean(linked.merchant?.user_link)));
  const hasFailed = [merchants, categories].some(({ status }) => status === 'failed');
  const state = isSettled
    ? ({ status: 'loaded', data: true, reload: loadMissingCatalog } as const)
    : ({ status: hasFailed ? 'failed' : 'loading', reload: loadMissingCatalog } as const);
  return { linked, isNeeded, merchants, state };
};

/**
 * Makes the supplier of the open category the active supplier, because the shelf shows the active supplier's cart.
 * It returns:
 * - `state`: whether the category of a link has loaded.
 * - `outside`: the supplier of a link, if it sells only on its own web page.
 * - `isSupplierToCome`: true if a supplier may still become active.
 */
export const useShelfSupplier = (params: ShelfParams, navigation: Navigation) => {
  const { linked, isNeeded, merchants, state } = useLinkedShelf(params);
  const outside = isNeeded && linked?.merchant?.user_link ? linked.merchant : undefined;
  const tellInFront = useTellInFront();
  useEffect(() => {
    if (outside && canOpenWithoutPress) {
      tellInFront(() => {
        navigation.pop();
        handleRedirectToURL(outside);
      });
    } else if (isNeeded && linked?.category && !outside) navigation.setParams(categoryParameters(linked.category));
  }, [linked, isNeeded, outside, navigation]);

  const { merchant_id } = (params.categoryDetails ?? {}) as Partial<CategoryTile>;
  const supplier = merchant_id ? getMerchant(merchant_id, merchants.data) : linked?.merchant;
  const isNamed = Boolean(merchant_id || params.merchantId || params.categoryId) || isNeeded;
  useScreenFocusEffect(
    useCallback(() => {
      const active = read(activeMerchantSlice.selectors.merchant).id;
      // An active supplier stays active for lists with several suppliers, and for the list of the cart bonus.
      if (!supplier || supplier.user_link || supplier.id === active || (active && !isNamed)) return;
      dispatch(updateActiveMerchant(supplier));
    }, [supplier, isNamed]),
  );
  const isSupplierToCome =
    state.status === 'loading' ||
    (isNamed && merchants.status === 'loading') ||
    Boolean(supplier && !supplier.user_link);
  return { state, outside, isSupplierToCome };
};
