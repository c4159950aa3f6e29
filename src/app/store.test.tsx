import { storageKeys } from '@/contract/names/storageKeys';
import type { CartProductEntry } from '@/contract/records/cart';
import type { SukiRecord } from '@/contract/records/customer';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { dispatch } from '@/core/state/store';
import { addToCart } from '@/goods/state/myCartSlice';
import { connectHostedAuth } from '@/platform/vendors/hostedAuth';
import { updateAccountOptions } from '@/profile/state/accountScreenOptionsSlice';
import { addAllSukis } from '@/storetools/state/sukiCustomersSlice';
import { appState, persistor, store } from './store';
import { restoreState } from './store/persistence';

test('no two slices have the same key', () => {
  const keys = appState.map(({ slice }) => slice.reducerPath);
  expect(keys).toEqual([...new Set(keys)]);
});

test('after signing out neither the app nor the device knows the customers, cart and credit of the store', () => {
  const suki = { id: '1', phone_number: '09171234567' } as SukiRecord;
  dispatch(addAllSukis({ sukis: [suki], sukisLoading: false }));
  dispatch(addToCart({ soap: { quantity: 2 } as CartProductEntry }));
  dispatch(updateAccountOptions({ max_credit_limit: 5000 }));
  dispatch(updateFeatureFlags({ featureFlags: { is_tti_enabled: true } }));
  persistor.flush();
  keyValueStore.set(storageKeys.SUKIBOOK_LAST_UPDATED, '2026-01-02');

  sessionOperations.signOut();
  persistor.flush();
  for (const { slice, outlivesSignOut } of appState) {
    const first = slice.reducer(undefined, { type: 'first' });
    if (!outlivesSignOut) expect(store.getState()[slice.reducerPath]).toBe(first);
  }
  expect(restoreState(appState)).toMatchObject({
    sukiCustomersReducer: { sukis: [] },
    myCart: { objProductList: {} },
    featureFlagsReducer: { featureFlags: { is_tti_enabled: true } },
  });
  expect(keyValueStore.get(storageKeys.SUKIBOOK_LAST_UPDATED)).toBe('');
});

test('signing out of the app also signs the owner out of the outside sign-in service', () => {
  const signOut = jest.fn(async () => {});
  connectHostedAuth({ signIn: async () => {}, signOut });
  sessionOperations.signOut();
  expect(signOut).toHaveBeenCalledTimes(1);
});
