import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { restPaths } from '@/contract/paths/restPaths';
import { envConfig } from '@/core/settings/envConfig';
import { upgradeTexts } from './upgradeTexts';

const steps = { step1: 0, step2: 1, step3: 2 } as const;

/** The steps of a sign-up, counted from 0. The short sign-up has no fourth step. */
export const stepCountProgress: typeof steps & { readonly step4?: 3 } = envConfig.IS_MINIMAL_SIGNUP
  ? steps
  : { ...steps, step4: 3 };

export const totalSteps = Object.keys(stepCountProgress).length;

export const PRESIGNED_URL_UPLOAD_TYPE = { STORE_IMAGE: 'STORE_IMAGE', SURVEY_IMAGE: 'SURVEY_IMAGE' } as const;
export const PRESIGNED_URL_MIME = { IMAGE_JPEG: 'image/jpeg' } as const;

/** The status of a requirement, in the words of the services. */
export const profileUpgradeStatus = {
  /** Despite its name, this means that the owner still has to fulfil the requirement. */
  IN_PROGRESS: 'NOT STARTED',
  SUBMITTED: 'PROCESSING',
  VERIFIED: 'COMPLETED',
  REJECTED: 'REJECTED',
} as const;
export type ProfileUpgradeStatus = (typeof profileUpgradeStatus)[keyof typeof profileUpgradeStatus];

/** Something that a store has to send, such as an ID or a photo. */
export interface UpgradeRequirement {
  label: string;
  icon?: string;
  /**
   * The route of a screen. With `isWebView`, it is the URL of a web page, in which the access token replaces
   * "{{token}}".
   */
  path: string;
  isWebView?: boolean;
  /** The field of the service's answer that holds the status of this requirement. */
  apiStatusKey?: string;
  /** Like `apiStatusKey`, but for several fields. The requirement is complete when all of these fields say so. */
  apiStatusKeys?: readonly string[];
  status: ProfileUpgradeStatus;
  /** The parameters of the route. */
  variables?: Readonly<Record<string, unknown>>;
  buttonKey?: string;
  rejectMessage?: string;
  description?: string;
}

const status = profileUpgradeStatus.IN_PROGRESS;

/** The requirements for store credit. */
export const ledraUpgradeOptions: readonly UpgradeRequirement[] = [
  {
    label: upgradeTexts.SUBMIT_YOUR_ID,
    icon: iconNames.ID_CARD,
    path: `${envConfig.KYC_BASE_V2}${restPaths.KYC.SUBMIT_ID}?token={{token}}`,
    isWebView: true,
    apiStatusKey: 'is_kyc_complete',
    buttonKey: ButtonNames.SUBMIT_YOUR_ID,
    rejectMessage: upgradeTexts.RESUBMIT_KYC,
    status,
  },
  {
    label: upgradeTexts.SHARE_GPS_LOCATION,
    icon: iconNames.LOCATION_DOT,
    path: 'LocationConfirmation',
    isWebView: false,
    apiStatusKey: 'is_gps_complete',
    variables: { isIncompleteStoreProfile: true, isLedraLocationConfirmation: true },
    buttonKey: ButtonNames.GPS_SUBMISSION,
    rejectMessage: upgradeTexts.RESUBMIT_STORE_LOCATION,
    status,
  },
  {
    label: upgradeTexts.SUBMIT_PHOTO_OF_BUSINESS,
    icon: iconNames.CAMERA,
    path: 'CaptureStoreImageConfirmationScreen',
    isWebView: false,
    apiStatusKey: 'is_photo_complete',
    buttonKey: ButtonNames.SUBMIT_BUSINESS_PHOTO,
    rejectMessage: upgradeTexts.RESUBMIT_PHOTO,
    status,
  },
];
