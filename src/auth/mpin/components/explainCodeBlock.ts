import { fetchAuthMethods } from '@/auth/requests/useAuthMethods';
import { firstOpening, noLoginMethods } from '@/auth/rules/loginMethods';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { texts } from '@/auth/texts';

/** Says that a number gets no codes by text now, and until when; '' when that isn't why none came. */
export const explainCodeBlock = async (mobile: string) => {
  const { smsOTPShow, smsOTPBlocked, smsOTPBlockedUntil } = await fetchAuthMethods(toSentNumber(mobile)).catch(
    () => noLoginMethods,
  );
  return smsOTPShow && smsOTPBlocked
    ? texts.CODES_USED_UP(firstOpening([{ blockedUntilTime: smsOTPBlockedUntil }]))
    : '';
};
