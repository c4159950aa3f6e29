import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { loadedWhenShown } from '@/ui/modals/loadedWhenShown';
import { TierGradient } from './components/tier/TierGradient';
import { accountStack, signedInRoutes, tabs } from './routes';
import { accountScreenOptionsSlice } from './state/accountScreenOptionsSlice';
import { localitiesSlice } from './state/localitiesSlice';
import { mapLocationSlice } from './state/mapLocationSlice';
import { storeServiceStatusesSlice } from './state/storeServiceStatusesSlice';
import { upgradeProfileSlice } from './state/upgradeProfileSlice';

const AccountDetails = loadedWhenShown(() =>
  import('./components/tier/AccountDetails').then((tier) => tier.AccountDetails),
);

const loads = {
  getClusterDetails: () => import('./requests/useGetCluster').then((cluster) => cluster.getClusterDetails()),
  getStoreServiceStatuses: () =>
    import('./requests/useGetStoreServiceStatuses').then((statuses) => statuses.getStoreServiceStatuses()),
  getStoreTier: () => import('./requests/useGetStoreTier').then((tier) => tier.getStoreTier()),
  getReleasedAppVersion: () => import('./requests/releaseCheck').then((check) => check.getReleasedAppVersion()),
};

export const account: Feature = {
  screens: {
    AccountHome: () => import('./screens/AccountHome'),
    MyAccountDetails: () => import('./screens/MyAccountDetails'),
    ContactUs: () => import('./screens/ContactUs'),
    UpgradeProfileScreen: () => import('./screens/UpgradeProfileScreen'),
    OtherInformationScreen: () => import('./screens/OtherInformationScreen'),
    CompleteStoreProfile: () => import('./screens/CompleteStoreProfile'),
    CaptureStoreImageConfirmationScreen: () => import('./screens/CaptureStoreImageConfirmationScreen'),
    FileUpload: () => import('./screens/FileUpload'),
    BusinessNameInputScreen: () => import('./screens/BusinessNameInputScreen'),
    AddGSTIN: () => import('./screens/AddGSTIN'),
    LocationConfirmation: () => import('./screens/LocationConfirmation'),
    CaptureImage: () => import('./screens/CaptureImage'),
    OpenCamera: () => import('./screens/OpenCamera'),
    EditMapPin: () => import('./screens/EditMapPin'),
    UpgradeToSilverEducationScreen: () => import('./screens/UpgradeToSilverEducationScreen'),
    UpgradeSuccessScreen: () => import('./screens/UpgradeSuccessScreen'),
  },
  state: [
    { slice: accountScreenOptionsSlice, saved: true },
    { slice: storeServiceStatusesSlice, saved: true },
    { slice: upgradeProfileSlice, saved: true },
    { slice: localitiesSlice, saved: true, outlivesSignOut: true },
    { slice: mapLocationSlice },
  ],
  stacks: { AccountStack: { routes: accountStack } },
  routes: signedInRoutes,
  useStartUp: () => useLoadsAtStart(loads),
  tabs,
  slots: { TierGradient, AccountDetails },
};
