import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import type { FeatureSlice } from '@/core/feature';
import { signedOut } from '@/core/state/store';

type RootState = Record<string, unknown>;

/** All slices under their keys. A sign-out resets the slices that have an account's data. */
export const createRootReducer = (state: readonly FeatureSlice[]): Reducer<RootState> => {
  const combined = combineReducers(Object.fromEntries(state.map(({ slice }) => [slice.reducerPath, slice.reducer])));
  const lasting = state.filter(({ outlivesSignOut }) => outlivesSignOut).map(({ slice }) => slice.reducerPath);

  return (current: RootState | undefined, action: UnknownAction) =>
    combined(
      current && action.type === signedOut().type
        ? Object.fromEntries(lasting.map((key) => [key, current[key]]))
        : current,
      action,
    );
};
