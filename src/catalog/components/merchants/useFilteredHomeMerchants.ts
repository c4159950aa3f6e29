import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { getHomeMerchants, type HomeMerchants } from '@/goods/rules/merchants/homeMerchants';

/** The row of suppliers on the home screen. */
export const useFilteredHomeMerchants = ({
  merchantsData,
  itemLimit,
  showViewMore,
  customViewMoreText,
}: Omit<HomeMerchants, 'hasSuppliersTile'>) => {
  const hasSuppliersTile = !isFeatureEnabled(
    useSelector(featureFlagsSlice.selectors.featureFlags),
    featureFlagKeys.IS_LUNARO_STORE_ENABLED,
  );
  const finalMerchants = useMemo(
    () => getHomeMerchants({ merchantsData, itemLimit, showViewMore, customViewMoreText, hasSuppliersTile }),
    [merchantsData, itemLimit, showViewMore, customViewMoreText, hasSuppliersTile],
  );
  return { allMerchants: merchantsData, finalMerchants };
};
