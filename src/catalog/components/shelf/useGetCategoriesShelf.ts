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

/** The supplier's lists and categories, for the column next to the products. */
export const useGetCategoriesShelf = (merchantId = '') => {
  const loaded = useGetCategories();
  const customLists = useSelector(customListSlice.selectors.customList);
  // Leave out recommendations that load while the shelf is open. They would move the tiles under the owner's finger.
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
