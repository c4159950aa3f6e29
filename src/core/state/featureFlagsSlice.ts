import { stateSlice } from './stateSlice';

interface FeatureFlagsState {
  /** Each flag's key and value. */
  featureFlags: Record<string, unknown>;
  /** Each flag's key and status. */
  featureFlagStatus: Record<string, string> | undefined;
}

const initialState: FeatureFlagsState = { featureFlags: {}, featureFlagStatus: undefined };

export const featureFlagsSlice = stateSlice('featureFlagsReducer', initialState, (merge) => ({
  updateFeatureFlags: merge,
}));

export const { updateFeatureFlags } = featureFlagsSlice.actions;
