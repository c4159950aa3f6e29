import { combineReducers, legacy_createStore } from 'redux';
import type { FeatureSlice } from '@/core/feature';
import { connectStore } from './store';

/** For tests. Connects a store that has only these slices, with their first values. */
export const connectSlices = (...slices: readonly FeatureSlice['slice'][]) => {
  const reducers = Object.fromEntries(slices.map(({ reducerPath, reducer }) => [reducerPath, reducer]));
  const store = legacy_createStore(combineReducers(reducers));
  connectStore(store);
  return store;
};
