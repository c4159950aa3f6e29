import { configureStore } from '@reduxjs/toolkit';
import { connectStore } from '@/core/store';
import { features } from './features';
import { frameState } from './store/frameState';
import { createRootReducer } from './store/rootReducer';

export const appState = [...frameState, ...features.flatMap((feature) => feature.state ?? [])];

export const rootReducer = createRootReducer(appState);

export const store = configureStore({
  reducer: rootReducer,
  devTools: false,
  // The state holds dates, and checking a full product list after each tap takes longer than the tap itself.
  middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
});

connectStore(store);
