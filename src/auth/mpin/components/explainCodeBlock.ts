import { fetchAuthMethods } from '@/auth/requests/useAuthMethods';
import { firstOpening, noLoginMethods } from '@/auth/rules/loginMethods';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { texts } from '@/auth/texts';

/**
 * Tells that the service sends no codes by text message to a number now, and until when. Returns '' if text messages
 * aren't blocked.
 */
export const explainCodeBlock = async (mobile: string) => {
  const { smsOTPShow, smsOTPBlocked, smsOTPBlockedUntil } = await fetchAuthMethods(toSentNumber(mobile)).catch(
    () => noLoginMethods,
  );
  return smsOTPShow && smsOTPBlocked
    ? texts.CODES_USED_UP(firstOpening([{ blockedUntilTime: smsOTPBlockedUntil }]))
    : '';
};
