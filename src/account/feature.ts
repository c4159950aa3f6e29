import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { loadedWhenShown } from '@/ui/modals/loadedWhenShown';
import { TierGradient } from './components/tier/TierGradient';
import { accountStack, signedInRoutes, tabs } from './routes';

const AccountDetails = loadedWhenShown(() =>
  import('./components/tier/AccountDetails').then((tier) => tier.AccountDetails),
);

const loads = {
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
  stacks: { AccountStack: { routes: accountStack } },
  routes: signedInRoutes,
  useStartUp: () => useLoadsAtStart(loads),
  tabs,
  slots: { TierGradient, AccountDetails },
};
