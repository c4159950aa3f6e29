import type { Action } from 'redux';

/** Because the payload is `never` here, each change has to name the type of its own payload. */
type Change<S> = (state: S, payload: never) => S;
type Merge<S> = (state: S, fields?: Partial<S>) => S;

type ActionCreator<C> = C extends (state: never, ...payload: infer P) => unknown
  ? (...payload: P) => Action<string>
  : never;

type Selectors<S> = { all: (root: object) => S } & (S extends object
  ? { readonly [K in Exclude<keyof S, 'all'>]-?: (root: object) => S[K] }
  : unknown);

/**
 * A part of the app's state: its first value, its changes and its selectors (one for each field, and `all`).
 *
 *   export const ordersSlice = stateSlice('ordersReducer', initialState, (merge) => ({ changeOrders: merge }));
 *   export const { changeOrders } = ordersSlice.actions;
 *   const orders = useSelector(ordersSlice.selectors.orders);
 *
 * `merge` replaces the fields that the payload has. Each change returns a new state, and leaves the old one
 * as it was.
 */
export const stateSlice = <S, C extends Record<string, Change<S>>>(
  reducerPath: string,
  initialState: S,
  describe: (merge: Merge<S>) => C,
) => {
  const changes = describe((state, fields) => (fields ? { ...state, ...fields } : state));
  const byType = new Map<string, Change<S>>();
  const actions: Record<string, unknown> = {};
  for (const [name, change] of Object.entries(changes)) {
    const type = `${reducerPath}/${name}`;
    actions[name] = (payload?: unknown) => ({ type, payload });
    byType.set(type, change);
  }

  const all = (root: object) => {
    if (!(reducerPath in root)) throw new Error(`No feature.ts has the slice "${reducerPath}" in its state`);
    return (root as Record<string, S>)[reducerPath] as S;
  };
  const fields = initialState !== null && typeof initialState === 'object' ? Object.keys(initialState) : [];
  const selectors = Object.fromEntries(fields.map((field) => [field, (root: object) => all(root)[field as keyof S]]));

  return {
    reducerPath,
    initialState,
    actions: actions as { readonly [K in keyof C]: ActionCreator<C[K]> },
    selectors: { ...selectors, all } as Selectors<S>,
    reducer: (state: S | undefined, action: Action): S => {
      const current = state === undefined ? initialState : state;
      const change = byType.get(action.type);
      return change ? change(current, (action as { payload?: unknown }).payload as never) : current;
    },
  };
};
