import { stateSlice } from './stateSlice';

interface FeatureFlagsState {
  /** The server's flag key -> the flag's value. */
  featureFlags: Record<string, unknown>;
  /** The server's flag key -> the flag's status. */
  featureFlagStatus: Record<string, string> | undefined;
}

const initialState: FeatureFlagsState = { featureFlags: {}, featureFlagStatus: undefined };

export const featureFlagsSlice = stateSlice('featureFlagsReducer', initialState, (merge) => ({
  updateFeatureFlags: merge,
}));

export const { updateFeatureFlags } = featureFlagsSlice.actions;
