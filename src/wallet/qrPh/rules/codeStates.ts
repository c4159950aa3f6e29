import { QRApplicationStates } from '@/contract/qrPh';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { isDelivered, isFailed, isInProcessing } from '@/wallet/rules/qrPhStatus';

const { NEW, PROCESSING, PENDING, FAILED, VALIDATION_FAILED, ON_THE_WAY, REDELIVERY, DELIVERED } = QRApplicationStates;

const standeeTexts: Readonly<Record<string, string>> = {
  [NEW]: texts.STANDEE_TEXT_NEW_processing,
  [PROCESSING]: texts.STANDEE_TEXT_NEW_processing,
  [PENDING]: texts.STANDEE_TEXT_NEW_processing,
  [ON_THE_WAY]: texts.STANDEE_TEXT_ON_THE_WAY,
  [REDELIVERY]: texts.STANDEE_TEXT_REDELIVERED,
  [DELIVERED]: texts.STANDEE_TEXT_DELIVERED,
};

/** Says whether the store's standee has arrived. A standee is a printed QR code for the counter. */
export const getStandeeStatusText = (status = '') =>
  standeeTexts[status] ?? texts.STANDEE_TEXT_FAILED_VALIDATION_FAILED_DEFAULT;

const explained: readonly string[] = [NEW, PROCESSING, FAILED, VALIDATION_FAILED];

/** The owner's next step with the printed QR code: read its status, or activate it. */
export const getStandeeStep = (status = '') => {
  if (explained.includes(status)) return 'status';
  return isDelivered(status) ? 'activate' : undefined;
};

interface StatusContent {
  image?: string;
  title: string;
  content?: string;
  /** True if the page asks the owner whether the printed QR code has the right name. */
  isAsked?: boolean;
}

/** The texts and the picture for the status page of the printed QR code. */
export const renderStatusScreenTexts = (status: string): StatusContent => {
  if (isInProcessing(status)) {
    return {
      image: illustrationNames.SUCCESS,
      title: texts.NEW_PROCESSING_TITLE,
      content: texts.NEW_PROCESSING_CONTENT,
    };
  }
  if (isFailed(status)) {
    return {
      image: illustrationNames.INFO,
      title: texts.VALIDATION_FAILED_TITLE,
      content: texts.VALIDATION_FAILED_CONTENT,
    };
  }
  const title = isDelivered(status) ? texts.DELIVERED_TITLE : getStandeeStatusText(status);
  return { image: isDelivered(status) ? illustrationNames.TRACKING : illustrationNames.PHOTO_QR, title, isAsked: true };
};
