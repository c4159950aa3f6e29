import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getHomeMerchants, type HomeMerchants } from '@/catalog/rules/merchants/homeMerchants';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';

/** The row of suppliers on the home. */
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
