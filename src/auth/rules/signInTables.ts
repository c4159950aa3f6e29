import { signInTexts as texts } from '@/auth/signInTexts';
import { isBrivo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';

export const signInHeaderTexts = {
  TITLE: `${texts.LOGIN_TO} ${envConfig.app}`,
  SUBTITLE: isBrivo() ? texts.SIGN_IN_SCREEN_TITLE : texts.SIGN_IN_SCREEN_DEFAULT,
};

export const noAccountSheetTexts = isBrivo()
  ? { header: texts.WALA_KA_PANG_ACCOUNT, subHeader: texts.SIGURADUHIN_NA_TAMA }
  : { header: texts.THIS_ACCOUNT_DOES_NOT_EXIST, subHeader: texts.SIGURADUHIN_NA_TAMA };
