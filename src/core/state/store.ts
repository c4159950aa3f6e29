import type { Action, Store } from 'redux';

type RootState = Record<string, unknown>;
type AppStore = Pick<Store<RootState>, 'dispatch' | 'getState' | 'subscribe'>;

let connected: AppStore | undefined;

/** The app calls this once with its store, before the first screen. */
export const connectStore = (store: AppStore) => {
  connected = store;
};

export const dispatch = <A extends Action>(action: A): A => {
  connected?.dispatch(action);
  return action;
};

/** Reads a slice outside React: `read(cartSlice.selectors.products)`. */
export const read = <T>(select: (state: never) => T): T => {
  if (!connected) throw new Error('The store is not connected yet');
  return select(connected.getState() as never);
};

/** Calls `listener` after each change of the state. */
export const followStore = (listener: () => void) => connected?.subscribe(listener);

/** Sent when the owner signs out. Every slice returns to its first value, except those with `outlivesSignOut`. */
export const signedOut = () => ({ type: 'signedOut' }) as const;
