import { updateAccountOptions } from '@/account/state/accountScreenOptionsSlice';
import { addToCart } from '@/cart/state/myCartSlice';
import type { CartProductEntry } from '@/contract/records/cart';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { dispatch } from '@/core/store';
import { addAllSukis, type SukiRecord } from '@/storetools/state/sukiCustomersSlice';
import { appState, persistor, store } from './store';
import { restoreState } from './store/persistence';

/** Every key that a reader may ask for, with what happens to it on sign-out and at a restart. */
const keys = {
  accountScreenOptionsReducer: 'account, saved',
  activeMerchant: 'account',
  activeMetaData: 'account',
  activeSpinMission: 'account',
  activitiesDashboard: 'account',
  bannersReducer: 'account',
  billsActivatedReducer: 'account',
  brivoIntentReducer: 'account, saved',
  checkout: 'account',
  clusterDeliveryInfo: 'account',
  contentCardsReducer: 'account',
  creditServicesReducer: 'account, saved',
  customListReducer: 'account',
  eServicesDataReducer: 'account',
  eServiceTransactionsReducer: 'account, saved',
  featuredList: 'account',
  featureFlagsReducer: 'device, saved',
  fullStoryReducer: 'device',
  inAppLink: 'account',
  ledraReducer: 'account, saved',
  localitiesReducer: 'device, saved',
  mapLocation: 'account',
  marketingTools: 'account',
  messagesReducer: 'account, saved',
  missionsReducer: 'account',
  myCart: 'account, saved',
  onBoardingModal: 'account',
  orderAgainCarousel: 'account',
  ordersReducer: 'account',
  outstandingBillsReducer: 'account',
  paymentDetailsReducer: 'account',
  productCategoriesReducer: 'account',
  productsReducer: 'account, saved',
  qrphDataReducer: 'account',
  recentSearchReducer: 'account, saved',
  recommendationsReducer: 'account, saved',
  referredCode: 'account',
  repeatOrderReducer: 'account',
  screenHistory: 'device',
  searchMerchantNavigationLogger: 'account',
  selectedProducts: 'account',
  shipperTopUpVisibility: 'account',
  storeServiceStatusesReducer: 'account, saved',
  suggestionBlock: 'account',
  suki: 'account',
  sukiCustomersReducer: 'account, saved',
  superDealsReducer: 'account',
  tempPersisted: 'account',
  topupList: 'account',
  transactionReducer: 'account',
  unauthorizedReducer: 'account',
  upcomingSevenAmPromos: 'account',
  upgradeProfileReducer: 'account, saved',
  vouchersReducer: 'account',
};

test('each slice stands under its key, once, and says whom it belongs to', () => {
  const found = appState.map(({ slice, saved, outlivesSignOut }) => [
    slice.reducerPath,
    `${outlivesSignOut ? 'device' : 'account'}${saved ? ', saved' : ''}`,
  ]);
  expect(found).toHaveLength(Object.keys(keys).length);
  expect(Object.fromEntries(found)).toEqual(keys);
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
