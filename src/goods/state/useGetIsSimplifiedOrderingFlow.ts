import { useSelector } from 'react-redux';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';

/** True if the owner orders in fewer steps, with shorter labels. */
export const useGetIsSimplifiedOrderingFlow = () =>
  useSelector((state: object) =>
    isFeatureEnabled(featureFlagsSlice.selectors.featureFlags(state), featureFlagKeys.SIMPLIFY_ORDERING),
  );
