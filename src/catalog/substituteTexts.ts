import { appStrings } from '@/core/appStrings';
import { texts } from './stockTexts';

/** What the dialog says that offers something in place of a product that is out of stock. */
export const substituteTexts = {
  title: texts.OOS_MODAL_TITLE,
  subTitle: texts.OOS_MODAL_SUBTITLE,
  primaryButtonLabel: texts.OOS_MODAL_PRIMARY_BUTTON_LABEL,
  secondaryButtonLabel: appStrings.CLOSE,
};
