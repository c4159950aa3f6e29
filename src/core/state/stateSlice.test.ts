import { stateSlice } from './stateSlice';

const slice = stateSlice('orders', { open: 0, last: { id: 1, paid: true } }, (merge) => ({
  changeOrders: merge,
  close: (state) => ({ ...state, open: 0 }),
}));
const { changeOrders, close } = slice.actions;
const after = (...actions: ReturnType<typeof close>[]) => actions.reduce(slice.reducer, slice.initialState);

test('merging replaces whole fields, keeps the others and does nothing without a payload', () => {
  const last = { id: 2 } as (typeof slice.initialState)['last'];
  const state = after(changeOrders({ open: 3 }), changeOrders({ last }), changeOrders());
  expect(state).toEqual({ open: 3, last: { id: 2 } });
  expect(after(changeOrders({ open: 3 }), close())).toEqual(slice.initialState);
});

test('selectors find the slice under its key, and a foreign action leaves the very same state', () => {
  const state = after(changeOrders({ open: 3 }));
  expect([slice.selectors.open({ orders: state }), slice.selectors.all({ orders: state })]).toEqual([3, state]);
  expect(() => slice.selectors.open({ carts: {} })).toThrow('"orders"');
  expect(slice.reducer(state, { type: 'elsewhere/close' })).toBe(state);
});
