import { appStrings } from '@/core/appStrings';
import { texts } from './stockTexts';

/** Texts of the dialog that offers other products if one is out of stock. */
export const substituteTexts = {
  title: texts.OOS_MODAL_TITLE,
  subTitle: texts.OOS_MODAL_SUBTITLE,
  primaryButtonLabel: texts.OOS_MODAL_PRIMARY_BUTTON_LABEL,
  secondaryButtonLabel: appStrings.CLOSE,
};
