import { legacy_createStore as createStore } from 'redux';
import { onSignedOut } from '@/core/session';
import { connectStore } from '@/core/state/store';
import { keptOverReload } from '@/platform/device/pageUpdate';
import { features } from './features';
import { frameState } from './store/frameState';
import { persistState, restoreState } from './store/persistence';
import { createRootReducer } from './store/rootReducer';

export const appState = [...frameState, ...features.flatMap((feature) => feature.state ?? [])];

export const rootReducer = createRootReducer(appState);

export const store = createStore(rootReducer, restoreState(appState, keptOverReload.state));

connectStore(store);

for (const { onSignOut } of features) if (onSignOut) onSignedOut(onSignOut);

export const persistor = persistState(appState, store);
