import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useGetCategories } from '@/catalog/requests/categories';
import { getShelfTiles } from '@/catalog/rules/shelf/shelfTiles';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { read } from '@/core/state/store';
import { customListSlice } from '@/marketing/state/customListSlice';

/** What stands beside a supplier's products: its lists and categories. */
export const useGetCategoriesShelf = (merchantId = '') => {
  const loaded = useGetCategories();
  const customLists = useSelector(customListSlice.selectors.customList);
  // Those that come while the shelf is open would move what the owner is about to press.
  const recommendations = useMemo(() => read(recommendationsSlice.selectors.recommendations), [merchantId]);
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
