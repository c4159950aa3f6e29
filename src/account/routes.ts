import type { OrderContext } from '@/checkout/routes';
import type { StoreTier } from '@/contract/records/profile';
import type { Numeric } from '@/contract/records/values';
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
  CaptureImage: 'CaptureImage',
  OpenCamera: 'OpenCamera',
  LocationConfirmation: 'LocationConfirmation',
  EditMapPin: 'EditMapPin',
} as const;
type AccountRoutes = typeof signedInRoutes;

type StoreDetail =
  | 'name'
  | 'photo'
  | 'retailer_type'
  | 'store_category_id'
  | 'store_format'
  | 'online_shop_link'
  | 'store_address'
  | 'composedAddress'
  | 'home_details'
  | 'street'
  | 'subdivision'
  | 'landmark'
  | 'locality'
  | 'city'
  | 'province';

/** The profile of a store while the owner completes it. */
export interface StoreDataObject extends Partial<Record<StoreDetail, string | null>> {
  /** Longitude and latitude. */
  point_x?: Numeric | null;
  point_y?: Numeric | null;
  /** The id of the delivery cluster that covers the store. */
  cluster_id?: Numeric | null;
  /** The names of the profile steps that the owner has completed, with spaces between them: "storeAdress photo". */
  stepsCompleted?: string;
  /** The photo that was just taken. */
  photoObj?: PhotoFile;
}

/** Each screen on the way to a new photo passes these parameters to the next screen unchanged. */
interface StorePhotoParams {
  source?: string;
  use_case?: string;
  isCompleteStoreProfile?: boolean;
  /** True if the photo is one of the requirements for store credit. */
  isLedraFlow?: boolean;
  dataObject?: StoreDataObject;
  ttiTimeStart?: StartTime;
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
    /** With a new `refreshKey`, the screen reads the stored values again. */
    MyAccountDetails: { refreshKey?: number };
    ContactUs: {
      /** The text under the heading. Without it, the screen shows a general sentence. */
      reason?: string;
      ttiTimeStart?: StartTime;
    };
    UpgradeProfileScreen: {
      isNewStore?: boolean;
      /** If true, the screen lists the requirements for store credit. */
      isLedraFlow?: boolean;
      /** A message that the screen shows for a few seconds after it opens. */
      message?: string;
    };
    UpgradeSuccessScreen: { tier?: StoreTier };
    CaptureStoreImageConfirmationScreen: StorePhotoParams;
    FileUpload: StorePhotoParams;
    AddGSTIN: { source?: string };
    OtherInformationScreen: OpenParams;
    CompleteStoreProfile: OrderContext & {
      dataObject?: StoreDataObject;
      ttiTimeStart?: StartTime;
      source?: string;
      service?: string;
    };
    BusinessNameInputScreen: { ttiTimeStart?: StartTime; use_case?: string };
    CaptureImage: StorePhotoParams;
    OpenCamera: StorePhotoParams;
    LocationConfirmation: StorePointParams;
    EditMapPin: StorePointParams & { latitude?: number; longitude?: number; isDenied?: boolean };
  }
}
