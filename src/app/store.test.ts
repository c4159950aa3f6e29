import { featureFlagsSlice, updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { inAppLinkHolder, inAppLinkSlice } from '@/core/state/inAppLinkSlice';
import { dispatch, read, signedOut } from '@/core/store';
import { appState } from './store';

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

test('signing out clears what belongs to the account and keeps what belongs to the device', () => {
  dispatch(inAppLinkHolder({ redirectionRule: { from: 'pns', title: 'home' } }));
  dispatch(updateFeatureFlags({ featureFlags: { is_tti_enabled: true } }));
  dispatch(signedOut());
  expect(read(inAppLinkSlice.selectors.redirectionRule)).toEqual({});
  expect(read(featureFlagsSlice.selectors.featureFlags)).toEqual({ is_tti_enabled: true });
});
