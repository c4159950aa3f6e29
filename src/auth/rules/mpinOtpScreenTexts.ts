import { mpinTexts } from '@/auth/mpinTexts';
import { texts } from '@/auth/texts';
import { OTP_MINUTES } from '@/contract/mobileNumbers';
import { appStrings } from '@/core/appStrings';
import { verifyOtpTexts } from './verifyOtpTexts';

const { VERIFY_YOUR_ACCOUNT, VERIFY_YOUR_ACCOUNT_SUBTITLE1, VERIFY_YOUR_ACCOUNT_SUBTITLE2 } = mpinTexts;

/** Names the number by its first and last digits. */
const sentTo = (start: string, end: string) =>
  `${VERIFY_YOUR_ACCOUNT_SUBTITLE1}${start}****${end}${VERIFY_YOUR_ACCOUNT_SUBTITLE2}${OTP_MINUTES} ${texts.MINUTO}`;

/** What the screen says that takes the code of a forgotten MPIN. */
export const mpinOtpScreenTexts = {
  title: VERIFY_YOUR_ACCOUNT,
  verifyOtpTitle: texts.ENTER_OTP,
  /** Takes a number with its leading 0. */
  subTitle: (mobile: string) => sentTo(mobile.slice(1, 4), mobile.slice(8)),
  subTitle2: mpinTexts.EXPIRE_AFTER_5_MINS,
  textButtonHeader: appStrings.WALANG_NATANGGAP_NA_OTP,
  textButton: appStrings.RESEND,
  verify: texts.VERIFY,
} as const;

/** What owners read who are signed in and prove their number again. */
export const privateVerifyOtpTexts = {
  title: VERIFY_YOUR_ACCOUNT,
  subTitle: (number: string) => sentTo(number.slice(0, 3), number.slice(7)),
  resendButton: verifyOtpTexts.resendButton,
} as const;
