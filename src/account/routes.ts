import type { NoParams, OpenParams, StartTime } from '@/core/routes';
import type { PhotoFile } from '@/ui/components/Camera';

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

/** The profile of a store that is being completed. */
export interface StoreDataObject {
  retailer_type?: string | null;
  store_category_id?: string | null;
  /** The names of the steps that are done. */
  stepsCompleted?: string;
  /** The photo that was just taken. */
  photoObj?: PhotoFile;
  [field: string]: unknown;
}

/** These travel through the photo steps unchanged. */
interface StorePhotoParams {
  source?: string;
  use_case?: string;
  isCompleteStoreProfile?: boolean;
  dataObject?: StoreDataObject;
  ttiTimeStart?: StartTime;
  [parameter: string]: unknown;
}

interface StorePointParams {
  record?: object;
  mobileNumber?: string;
  isIncompleteStoreProfile?: boolean;
  isLedraLocationConfirmation?: boolean;
  use_case?: string;
  ttiTimeStart?: StartTime;
  timeStartTTI?: StartTime;
  [parameter: string]: unknown;
}

declare module '@/core/routes' {
  interface Stacks {
    AccountStack: typeof accountStack;
  }
  interface Tabs extends AccountTabs {}
  interface SignedInRoutes extends AccountRoutes {}
  interface Screens {
    AccountHome: { ttiTimeStart?: StartTime };
    UpgradeToSilverEducationScreen: NoParams;
    MyAccountDetails: NoParams;
    ContactUs: {
      /** Why the app can't help by itself. */
      reason?: string;
      ttiTimeStart?: StartTime;
    };
    UpgradeProfileScreen: { isNewStore?: boolean; [parameter: string]: unknown };
    UpgradeSuccessScreen: OpenParams;
    CaptureStoreImageConfirmationScreen: StorePhotoParams;
    FileUpload: StorePhotoParams;
    AddGSTIN: { source?: string; [parameter: string]: unknown };
    OtherInformationScreen: OpenParams;
    CompleteStoreProfile: {
      dataObject?: object;
      orderPayload?: readonly object[];
      merchantId?: string;
      ttiTimeStart?: StartTime;
      source?: string;
      service?: string;
    };
    BusinessNameInputScreen: { ttiTimeStart?: StartTime; use_case?: string; [parameter: string]: unknown };
    CaptureImage: StorePhotoParams;
    OpenCamera: StorePhotoParams;
    LocationConfirmation: StorePointParams;
    EditMapPin: StorePointParams & { latitude?: number; longitude?: number; isDenied?: boolean };
  }
}
