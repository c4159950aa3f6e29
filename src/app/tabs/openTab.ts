import { view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { features } from '@/app/features';
import { popUpNames } from '@/contract/names/analyticsNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import type { TabName } from '@/contract/tabs';
import type { Feature } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { read } from '@/core/state/store';
import { isActive } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';

/** Why this store can't open a tab. */
export type Refusal = 'comingSoon' | 'unserviceable';

const ofFeatures: NonNullable<Feature['openTab']> = Object.assign({}, ...features.map((feature) => feature.openTab));

const isEnabled = (key: string) => isFeatureEnabled(read(featureFlagsSlice.selectors.featureFlags), key);

const openProducts = (isEserveFirst: boolean): Refusal | undefined => {
  if (!isActive(read(storeServiceStatusesSlice.selectors.storeServiceStatuses).FMCG)) {
    if (!isEserveFirst) return 'unserviceable';
    navigate('Products', { screen: 'EserveUnserviceableScreen' });
  } else if (isEnabled(featureFlagKeys.SIMPLIFY_BROWSING)) navigate('Products', { screen: 'Vudarur' });
  else if (ofFeatures.Products) ofFeatures.Products();
  else navigate('Products', { screen: 'BuyLandingPage' });
};

const openManage = (): Refusal | undefined => {
  if (isEnabled(featureFlagKeys.MIRABO_PROMOS)) ofFeatures.Manage?.();
  else {
    const parameters = {
      'Popup Name': popUpNames.ManageCommingSoon,
      current_screen_name: screenNames.MerchantSelection,
    };
    view_popup({ parameters });
    return 'comingSoon';
  }
};

/** Tabs that begin on a certain screen, or with parameters. */
const beginnings: { readonly [T in TabName]?: (ttiTimeStart: number) => void } = {
  Home: () => navigate('Products', { screen: 'ProductHome' }),
  Services: (ttiTimeStart) =>
    navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false, ttiTimeStart } }),
  Messages: (ttiTimeStart) => navigate('Messages', { screen: 'Messages', params: { ttiTimeStart } }),
  Activities: (ttiTimeStart) => navigate('Activities', { screen: 'ActivitiesDashboard', params: { ttiTimeStart } }),
  Pay: () => navigate('Pay', { screen: 'PayLanding' }),
  ScanQR: (startTime) =>
    navigate('UniversalScannerStack', {
      screen: 'ScanQRCode',
      startTime,
      qrUseCase: 'LEDRA_OUTBOUND',
      isFromBottomNav: true,
    }),
  Wallet: (ttiTimeStart) => navigate('Wallet', { skipOnboarding: true, ttiTimeStart, showHeader: false }),
  Borrow: () => navigate('Borrow', { screen: 'LoanCenter', params: { showNavBar: false } }),
};

/** Opens a tab, or returns why this store can't open it. */
export const openTab = (tab: TabName, isEserveFirst: boolean): Refusal | undefined => {
  if (tab === 'Products') return openProducts(isEserveFirst);
  if (tab === 'Manage') return openManage();
  const begin = beginnings[tab];
  if (begin) begin(getCurrentTime());
  else navigate(tab, {});
};
