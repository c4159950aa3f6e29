import { fetchAuthMethods } from '@/auth/requests/useAuthMethods';
import { earliestOpening, noLoginMethods } from '@/auth/rules/loginMethods';
import { texts } from '@/auth/texts';

/** Returns a message for the owner if codes by text message to this number are blocked. Otherwise it returns ''. */
export const explainCodeBlock = async (mobile: string) => {
  const { smsOTPShow, smsOTPBlocked, smsOTPBlockedUntil } = await fetchAuthMethods(mobile).catch(() => noLoginMethods);
  return smsOTPShow && smsOTPBlocked
    ? texts.CODES_USED_UP(earliestOpening([{ blockedUntilTime: smsOTPBlockedUntil }]))
    : '';
};
