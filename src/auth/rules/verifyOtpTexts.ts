import { texts } from '@/auth/texts';
import { OTP_MINUTES } from '@/contract/mobileNumbers';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';

/** Texts of the screens and sheets that ask for a one-time code. */
export const verifyOtpTexts = {
  title: texts.ENTER_OTP,
  /** Takes a number with its leading 0. */
  fetchSubTitle: (mobile: string) =>
    ` ${texts.FETCH_SUB_TITLE_VERIFY_OTP} ${mobile.slice(1, 4)} **** ${mobile.slice(8)} ${texts.VIA}`,
  SUBHEADER_SMS_TEXT_3: ` ${texts.ILAGAY_ITO_SA_LOOB_NG} ${OTP_MINUTES} ${texts.MINUTO}`,
  resendButton: {
    header: appStrings.WALANG_NATANGGAP_NA_OTP,
    label: appStrings.RESEND,
    subHeader: texts.HUMINGI_NG_TULONG_SA_ZENTARO,
    requestHelpButton: texts.REQUEST_HELP,
    header_via_voice_call: texts.MAY_PROBLEMA_SA_OTP,
    label_via_voice_call: appStrings.USE_OTHER_METHODS,
  },
  VERIFY_OTP_ERROR_MODAL: {
    title: texts.INCORRECT_OTP,
    title_max_attempts: texts.MAX_ATTEMPTS_FOR_OTP_REACHED,
    message_max_attempts: texts.MAAARING_SUBUKAN_ANG_IBANG,
  },
} as const;

/** Why a new code could not be sent. */
export const OTP_VERIFICATION_MESSAGES = {
  NETWORK_ERROR_TITLE: envConfig.DEFAULT_INTERNET_CONNECTION_TITLE,
  NETWORK_ERROR_MESSAGE: texts.CHECK_NETWORK_CONNECTION,
  REQUEST_FAILED_TITLE: texts.REQUEST_OTP_FAILED,
  REQUEST_FAILED_MESSAGE: envConfig.DEFAULT_ERROR_MESSAGE,
} as const;
