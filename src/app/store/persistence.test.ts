import { legacy_createStore as createStore } from 'redux';
import type { FeatureSlice } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { stateSlice } from '@/core/state/stateSlice';
import { restoreCart } from '@/goods/state/myCartSlice';
import * as keyValue from '@/platform/storage/keyValue';
import { persistState, restoreState } from './persistence';
import { createRootReducer } from './rootReducer';

const cart = stateSlice('cart', { lines: {} as Record<string, number>, isSending: false }, (merge) => ({
  change: merge,
}));
const tips = stateSlice('tips', { seen: 0, added: 'since then' }, (merge) => ({ see: merge }));
const state: FeatureSlice[] = [
  { slice: cart, saved: { except: ['isSending'] } },
  { slice: tips, saved: true },
];

const start = () => {
  const store = createStore(createRootReducer(state), restoreState(state));
  return { store, persistor: persistState(state, store) };
};

beforeEach(() => {
  jest.useFakeTimers();
  keyValueStore.clearAll();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a restart brings back the saved values, and all others begin with their first value', () => {
  const { store } = start();
  store.dispatch(cart.actions.change({ lines: { soap: 2 }, isSending: true }));
  jest.runAllTimers();
  keyValueStore.set('root.tips', '{"seen":4}');
  expect(start().store.getState()).toEqual({
    cart: { lines: { soap: 2 }, isSending: false },
    tips: { seen: 4, added: 'since then' },
  });
  expect(restoreState(state, { tips: { seen: 5 } })).toMatchObject({ tips: { seen: 5, added: 'since then' } });
});

test('only the beginning of a list that grows without end is saved', () => {
  const toSaved = ({ lines }: { lines: readonly number[] }) => ({ lines: lines.slice(0, 2) });
  const long = stateSlice('long', { lines: [] as readonly number[] }, (merge) => ({ change: merge }));
  const entries: FeatureSlice[] = [{ slice: long, saved: true, toSaved }];
  const store = createStore(createRootReducer(entries));
  persistState(entries, store);
  store.dispatch(long.actions.change({ lines: [1, 2, 3] }));
  jest.runAllTimers();
  expect(restoreState(entries)).toEqual({ long: { lines: [1, 2] } });
  expect(store.getState()).toEqual({ long: { lines: [1, 2, 3] } });
});

test.each(['{"seen":', '[1]', 'null', '7'])('the broken record %s costs only its own slice', (broken) => {
  keyValueStore.set('root.tips', broken);
  keyValueStore.set('root.cart', '{"lines":{"soap":1}}');
  expect(start().store.getState()).toEqual({ cart: { lines: { soap: 1 }, isSending: false }, tips: tips.initialState });
});

test('a full device neither ends the app nor loses what was saved before', async () => {
  const { store, persistor } = start();
  store.dispatch(tips.actions.see({ seen: 1 }));
  jest.runAllTimers();
  jest.spyOn(keyValue, 'writeValue').mockImplementation(() => {
    throw new Error('full');
  });
  store.dispatch(tips.actions.see({ seen: 2 }));
  expect(() => jest.runAllTimers()).not.toThrow();
  expect(start().store.getState().tips).toMatchObject({ seen: 1 });
  expect(await persistor.flush()).toEqual(['tips']);
  jest.restoreAllMocks();
  store.dispatch(tips.actions.see({ seen: 3 }));
  expect(await persistor.flush()).toEqual([]);
});

test('on a full device a list that can be fetched again makes room for the cart', async () => {
  const long = stateSlice('long', { lines: [1] }, (merge) => ({ change: merge }));
  const entries: FeatureSlice[] = [...state, { slice: long, saved: true, toSaved: (all) => all }];
  const store = createStore(createRootReducer(entries));
  const persistor = persistState(entries, store);
  store.dispatch(long.actions.change({ lines: [1, 2, 3] }));
  await persistor.flush();
  const { writeValue } = jest.requireActual<typeof keyValue>('@/platform/storage/keyValue');
  jest.spyOn(keyValue, 'writeValue').mockImplementation((key, value) => {
    if (keyValueStore.get('root.long')) throw new Error('full');
    writeValue(key, value);
  });
  store.dispatch(cart.actions.change({ lines: { soap: 2 } }));
  expect(await persistor.flush()).toEqual([]);
  expect(restoreState(entries)).toEqual({ cart: { lines: { soap: 2 }, isSending: false } });
});

test('a long record is saved after a pause, or at once when the owner leaves the app or signs out', () => {
  const write = jest.spyOn(keyValue, 'writeValue');
  const { store, persistor } = start();
  const change = (name: string) => store.dispatch(cart.actions.change({ lines: { [name.repeat(200_000)]: 1 } }));
  change('a');
  jest.advanceTimersByTime(0);
  change('b');
  jest.advanceTimersByTime(1000);
  change('c');
  jest.advanceTimersByTime(1500);
  expect(write).toHaveBeenCalledTimes(1);
  persistor.flush();
  jest.runAllTimers();
  expect(write).toHaveBeenCalledTimes(2);
  store.dispatch({ type: 'signedOut' });
  jest.advanceTimersByTime(0);
  expect(keyValueStore.get('root.cart')).toBe('{"lines":{}}');
});

test('a saved cart comes back as one that waits for fresh products, without an order under way', () => {
  const reservedDeliveryDates = {
    merchantID: '1',
    reservedDeliveryDate: { date: '2026-01-02' },
    startTime: '1',
    endTime: '2',
  };
  const saved = { objProductList: {}, isCartLoading: false, checkoutMerchantIds: ['1'], reservedDeliveryDates };
  expect(restoreCart(saved)).toEqual({ ...saved, isCartLoading: true, checkoutMerchantIds: null });
});
