import { texts } from '@/auth/texts';
import { iconNames } from '@/contract/names/iconNames';
import { Colors } from '@/ui/styles/colors';
import type { Palette } from '@/ui/theme/palette';

export const VERIFICATION_OPTION_ICONS = {
  SMS: iconNames.MESSAGE_DOTS,
  VOICE: iconNames.PHONE,
  VIBER: iconNames.COMMENTS,
  MPIN: iconNames.LOCK,
} as const;

export const VERIFICATION_OPTIONS = {
  VIA_MPIN: {
    CTA_LABEL: texts.FOUR_DIGIT_PASSWORD,
    DISABLED_CTA_LABEL: texts.PASSWORD_UNAVAILABLE,
    CTA_ICON_SVG: VERIFICATION_OPTION_ICONS.MPIN,
    CTA_ICON_BG: (theme: Palette) => theme.primaryDefault,
  },
  VIA_SMS_OTP: {
    CTA_LABEL: texts.OTP_VIA_TEXT,
    DISABLED_CTA_LABEL: texts.OTP_VIA_TEXT_UNAVAILABLE,
    CTA_ICON_SVG: VERIFICATION_OPTION_ICONS.SMS,
    CTA_ICON_BG: (theme: Palette) => theme.accentDefault,
  },
  VIA_VIBER_OTP: {
    CTA_LABEL: texts.OTP_VIA_VIBER,
    DISABLED_CTA_LABEL: texts.VIBER_UNAVAILABLE,
    CTA_ICON_SVG: VERIFICATION_OPTION_ICONS.VIBER,
    CTA_ICON_BG: () => Colors.wisteria,
  },
  VIA_VOICE_OTP: {
    CTA_LABEL: texts.OTP_VIA_VOICE_CALL,
    DISABLED_CTA_LABEL: texts.VOICE_CALL_UNAVAILABLE,
    CTA_ICON_SVG: VERIFICATION_OPTION_ICONS.VOICE,
    CTA_ICON_BG: (theme: Palette) => theme.lightBGLow,
  },
  FORGOT_PASSWORD: texts.FORGOT_PASSWORD,
  PAY_WITH_COD: texts.PAY_WITH_COD_INSTEAD,
  OTP_VIA_TEXT: texts.OTP_VIA_TEXT,
  MPIN: texts.MPIN,
  OTP_VIA_VIBER: texts.OTP_VIA_VIBER,
  OTP_VIA_VOICE_CALL: texts.OTP_VIA_VOICE_CALL,
  SUB_HEADER_1: texts.VERIFICATION_OPTIONS_SUB_HEADER_1,
  SUB_HEADER_MPIN_SETUP_1: texts.VERIFICATION_OPTIONS_MPIN_SETUP_1,
  SUB_HEADER_2: texts.VERIFICATION_OPTIONS_SUB_HEADER_2,
} as const;

/** The screen for choosing a login method has the same buttons as the sheet for verifying a payment. */
export const LOGIN_METHODS_CONFIG = VERIFICATION_OPTIONS;

export const OTP_BTM_SHEET = {
  header: texts.ENTER_OTP,
  verify: texts.VERIFY,
  errorMsg: texts.INCORRECT_PASSWORD,
  errorMsg1: texts.INCORRECT_OTP,
  sms: { label: texts.TEXT },
  call: { label: texts.VOICE_CALL },
  viber: { label: texts.VIBER },
  maxAttemptsReached: {
    errorText: texts.MAX_ATTEMPTS_FOR_OTP_REACHED,
    errorSubText: texts.USE_OTHER_METHODS_TRY_AGAIN,
  },
  otpExpired: texts.OTP_EXPIRED,
} as const;

export const MPIN_BTM_SHEET = {
  header: texts.ENTER_PASSWORD,
  errorMsg: texts.INCORRECT_PASSWORD,
  subHeader: texts.MPIN_BTM_SHEET_SUB_HEADER,
  verify: texts.VERIFY,
  FORGOT_PASSWORD: texts.FORGOT_PASSWORD,
  maxAttemptsReached: {
    errorText: texts.MAX_ATTEMPTS_FOR_PASSWORD_REACHED,
    errorSubText: texts.USE_OTHER_METHODS_TRY_AGAIN,
  },
  MPIN_ATTEMPT_BE_MESSAGE_TEMPLATE: texts.BESES_PA_PARA_SUBUKANG_MULI,
  MPIN_ATTEMPT_BE_REPALCE_TEXT_1: texts.ERROR_MAY,
  MPIN_ATTEMPT_BE_REPALCE_TEXT_2: texts.BESES_PA_PARA_SUBUKANG_MULI,
} as const;
