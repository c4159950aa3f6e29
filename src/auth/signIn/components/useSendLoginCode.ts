import { useSendCode } from '@/auth/components/useSendCode';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { useNavigation } from '@/core/useNavigation';

/** Sends a login code to a number of ten digits, and opens the screen that takes it. */
export const useSendLoginCode = (onEnd?: () => void) => {
  const navigation = useNavigation();
  const { sendCode, isSendingCode } = useSendCode({
    requestType: OTP_REQUEST_TYPE.login,
    onSent: (code) => navigation.navigate('VerifyOtp', code),
    onEnd,
  });
  return { sendLoginCode: sendCode, isSendingCode };
};
