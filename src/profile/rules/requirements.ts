import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { isOnlineRetailer } from '@/core/values/screenTests';
import { completionTexts } from '@/profile/completionTexts';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { profileUpgradeStatus, type UpgradeRequirement } from './profileUpgradeConstants';
import { upgradeTexts } from './upgradeTexts';

const { IN_PROGRESS, VERIFIED, REJECTED } = profileUpgradeStatus;

const photo: UpgradeRequirement = {
  label: upgradeTexts.SUBMIT_PHOTO_OF_BUSINESS,
  icon: iconNames.CAMERA,
  path: 'CaptureStoreImageConfirmationScreen',
  apiStatusKey: 'is_photo_complete',
  buttonKey: ButtonNames.SUBMIT_BUSINESS_PHOTO,
  rejectMessage: upgradeTexts.RESUBMIT_PHOTO,
  status: IN_PROGRESS,
};

const taxNumber: UpgradeRequirement = {
  label: completionTexts.GSTIN,
  icon: iconNames.FILE_LINES,
  path: 'AddGSTIN',
  apiStatusKey: 'is_gstin_complete',
  buttonKey: ButtonNames.SUBMIT_BUSINESS_GSTIN,
  description: completionTexts.GSTIN_HINT,
  status: IN_PROGRESS,
};

const otherInformation: UpgradeRequirement = {
  label: texts.OTHER_INFORMATION,
  icon: iconNames.PEN,
  path: 'OtherInformationScreen',
  apiStatusKeys: ['online_store_link', 'anu_ano_ang_binebenta_mo', 'paano_niyo_nalaman_ang_zentaro'],
  description: texts.OTHER_INFORMATION_HINT,
  status: IN_PROGRESS,
};

/** The things that a store can still send after its sign-up, such as a photo. */
export const signupUpgradeProfileOptions: readonly UpgradeRequirement[] = isNuro()
  ? [photo, taxNumber]
  : [photo, ...(isCrumbo() ? [] : [otherInformation])];

/** A requirement with its status from the server. Without a status, the owner still has to fulfil the requirement. */
export type KnownRequirement = Omit<UpgradeRequirement, 'status'> & Partial<Pick<UpgradeRequirement, 'status'>>;

interface Known {
  /** The service's answer. Its fields contain the statuses of the requirements. */
  statuses: Readonly<Record<string, unknown>>;
  retailerType?: string;
  gstin: string;
}

/**
 * Adds the status from the server to each requirement. For stores that don't sell online, the question about an online
 * shop counts as answered.
 */
export const withStatuses = (
  requirements: readonly UpgradeRequirement[],
  { statuses, retailerType, gstin }: Known,
): KnownRequirement[] =>
  requirements.map((requirement) => {
    const { apiStatusKey = '', apiStatusKeys } = requirement;
    const isDone = (key: string) =>
      statuses[key] === VERIFIED || (key === 'online_store_link' && !isOnlineRetailer(retailerType));
    if (apiStatusKeys) return { ...requirement, status: apiStatusKeys.every(isDone) ? VERIFIED : IN_PROGRESS };
    if (apiStatusKey === taxNumber.apiStatusKey) return { ...requirement, status: gstin ? VERIFIED : IN_PROGRESS };
    return { ...requirement, status: statuses[apiStatusKey] as KnownRequirement['status'] };
  });

export const isOpen = ({ status }: KnownRequirement) => !status || status === IN_PROGRESS || status === REJECTED;

/** The button with which the owner leaves the list of requirements. It depends on how many of them are done. */
export const leaveButton = (requirements: readonly KnownRequirement[]) => {
  if (requirements.every(({ status }) => status === IN_PROGRESS)) {
    return { label: texts.GUSTO_KO_MUNA, buttonName: ButtonNames.UPGRADE_SKIP, look: 'plain' } as const;
  }
  const isPartlyDone = requirements.length > 1 && requirements.some(({ status }) => status !== VERIFIED);
  return isPartlyDone
    ? ({ label: texts.SAVE_AND_CONTINUE_LATER, buttonName: ButtonNames.UPGRADE_INCOMPLETE, look: 'outlined' } as const)
    : ({ label: appStrings.CONTINUE, buttonName: ButtonNames.UPGRADE_COMPLETE, look: 'filled' } as const);
};
