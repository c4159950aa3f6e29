import { QRApplicationStates } from '@/contract/qrPh';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { isDelivered, isFailed, isInProcessing } from '@/wallet/rules/qrPhStatus';

const { NEW, PROCESSING, PENDING, FAILED, VALIDATION_FAILED, ON_THE_WAY, REDELIVERY, DELIVERED } = QRApplicationStates;

const standeeTexts: Readonly<Record<string, string>> = {
  [NEW]: texts.STANDEE_BEING_MADE,
  [PROCESSING]: texts.STANDEE_BEING_MADE,
  [PENDING]: texts.STANDEE_BEING_MADE,
  [ON_THE_WAY]: texts.STANDEE_ON_THE_WAY,
  [REDELIVERY]: texts.STANDEE_REDELIVERED,
  [DELIVERED]: texts.STANDEE_DELIVERED,
};

/** Where the printed code is, that stands on the store's counter. */
export const getStandeeStatusText = (status = '') => standeeTexts[status] ?? texts.STANDEE_DEFAULT;

const explained: readonly string[] = [NEW, PROCESSING, FAILED, VALIDATION_FAILED];

/** What the owner can do about the standee: read how it stands, or activate it. */
export const getStandeeStep = (status = '') => {
  if (explained.includes(status)) return 'status';
  return isDelivered(status) ? 'activate' : undefined;
};

interface StatusContent {
  image?: string;
  title: string;
  content?: string;
  /** The owner is to say whether the standee is right. */
  isAsked?: boolean;
}

/** What the page on the application says. */
export const renderStatusScreenTexts = (status: string): StatusContent => {
  if (isInProcessing(status)) {
    return { image: illustrationNames.SUCCESS, title: texts.BEING_MADE_TITLE, content: texts.BEING_MADE_TEXT };
  }
  if (isFailed(status)) {
    return { image: illustrationNames.INFO, title: texts.FAILED_TITLE, content: texts.FAILED_TEXT };
  }
  const title = isDelivered(status) ? texts.IS_NAME_RIGHT : getStandeeStatusText(status);
  return { image: isDelivered(status) ? illustrationNames.TRACKING : illustrationNames.PHOTO_QR, title, isAsked: true };
};
