import { useGetAuthMethods } from '@/auth/requests/useGetAuthMethods';
import { firstOpening, toLoginMethods } from '@/auth/rules/loginMethods';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { texts } from '@/auth/texts';

/** Gives what tells why a number gets no codes by text now, and until when; '' when that isn't why none came. */
export const useCodeBlock = (mobile: string) => {
  const { getAuthMethods } = useGetAuthMethods();
  return async () => {
    const { data } = await getAuthMethods({ mobileNumber: toSentNumber(mobile) });
    const { smsOTPShow, smsOTPBlocked, smsOTPBlockedUntil } = toLoginMethods(data?.response ?? {});
    return smsOTPShow && smsOTPBlocked
      ? texts.CODES_USED_UP(firstOpening([{ blockedUntilTime: smsOTPBlockedUntil }]))
      : '';
  };
};
