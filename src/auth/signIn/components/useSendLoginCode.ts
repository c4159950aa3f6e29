import { useSendCode } from '@/auth/components/useSendCode';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { useNavigation } from '@/core/useNavigation';

/** Sends a login code to a number of ten digits, and opens the screen where the owner enters the code. */
export const useSendLoginCode = (onEnd?: () => void) => {
  const navigation = useNavigation();
  const { sendCode, isSendingCode } = useSendCode({
    requestType: OTP_REQUEST_TYPE.login,
    onSent: (deliveryChannel, mobileNumber) =>
      navigation.navigate('VerifyOtp', { mobile: lastTenDigits(mobileNumber), deliveryChannel }),
    onEnd,
  });
  return { sendLoginCode: sendCode, isSendingCode };
};
