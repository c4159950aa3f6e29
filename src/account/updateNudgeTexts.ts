import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { texts } from './texts';

const { app } = envConfig;

export const updateNudgeTexts = {
  UPDATE_TITLE: `${texts.BAGONG_UPDATES_SA} ${app} ${texts.APP_NANDITO_NA}`,
  /** A shorter title, for the small message about an update. */
  UPDATE_MERCHANT_HOME_TITLE: `${texts.BAGONG_UPDATES_SA} ${texts.APP_NANDITO_NA}`,
  UPDATED_TITLE: `${texts.UPDATED_NA_ANG_IYONG} ${app} ${appStrings.APP}!  🎉`,
  UPDATE_SUBTITLE: [texts.MAS_PINABILIS, texts.BAGONG_FEATURES, texts.MORE_PROMOS],
  UPDATED_SUBTITLE: texts.UPDATED_NUDGE_SUBTITLE,
  CTA_LABEL_1: texts.I_UPDATE_ANG_APP,
  CTA_LABEL_2: texts.UPDATE_NA,
};
