import type { OpenParams, StartTime } from '@/core/routes';

export const accountStack = {
  AccountHome: 'AccountHome',
  UpgradeToSilverEducationScreen: 'UpgradeToSilverEducationScreen',
} as const;

export const tabs = { Account: 'AccountStack' } as const;
type AccountTabs = typeof tabs;

export const signedInRoutes = {
  MyAccountDetails: 'MyAccountDetails',
  ContactUs: 'ContactUs',
  UpgradeProfile: 'UpgradeProfileScreen',
  LedraUpgradeProfile: 'UpgradeProfileScreen',
  UpgradeSuccessScreen: 'UpgradeSuccessScreen',
  CaptureStoreImageConfirmationScreen: 'CaptureStoreImageConfirmationScreen',
  FileUpload: 'FileUpload',
  AddGSTIN: 'AddGSTIN',
  OtherInformationScreen: 'OtherInformationScreen',
  CompleteStoreProfile: 'CompleteStoreProfile',
  CaptureImage: 'CaptureImage',
  OpenCamera: 'OpenCamera',
} as const;
type AccountRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface Stacks {
    AccountStack: typeof accountStack;
  }
  interface Tabs extends AccountTabs {}
  interface SignedInRoutes extends AccountRoutes {}
  interface Screens {
    AccountHome: { ttiTimeStart?: StartTime };
    UpgradeToSilverEducationScreen: OpenParams;
    MyAccountDetails: OpenParams;
    ContactUs: { ttiTimeStart?: StartTime };
    UpgradeProfileScreen: { isNewStore?: boolean; [parameter: string]: unknown };
    UpgradeSuccessScreen: OpenParams;
    CaptureStoreImageConfirmationScreen: OpenParams;
    FileUpload: OpenParams;
    AddGSTIN: OpenParams;
    OtherInformationScreen: OpenParams;
    CompleteStoreProfile: OpenParams;
    BusinessNameInputScreen: OpenParams;
    CaptureImage: OpenParams;
    OpenCamera: OpenParams;
    LocationConfirmation: OpenParams;
    EditMapPin: OpenParams;
  }
}
