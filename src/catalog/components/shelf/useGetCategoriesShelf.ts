import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useGetCategories } from '@/catalog/requests/categories';
import { getShelfTiles } from '@/catalog/rules/shelf/shelfTiles';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { customListSlice } from '@/home/state/customListSlice';

/** What stands beside a supplier's products: its lists and categories. */
export const useGetCategoriesShelf = (merchantId = '') => {
  const loaded = useGetCategories();
  const customLists = useSelector(customListSlice.selectors.customList);
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const isSimplified = isFeatureEnabled(
    useSelector(featureFlagsSlice.selectors.featureFlags),
    featureFlagKeys.SIMPLIFY_BROWSING,
  );
  const categories = useMemo(
    () =>
      getShelfTiles({ storedCategories: loaded.data ?? [], customLists, recommendations, merchantId, isSimplified }),
    [loaded.data, customLists, recommendations, merchantId, isSimplified],
  );
  return { categories, loaded };
};
