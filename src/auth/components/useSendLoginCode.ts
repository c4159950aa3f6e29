import { useRef } from 'react';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { type DeliveryChannel, OTP_REQUEST_TYPE } from '@/auth/tables/otpConstants';
import { envConfig } from '@/core/settings/envConfig';
import { useNavigation } from '@/core/useNavigation';
import { Toast } from '@/ui/components/Toast';

/** Sends a login code to a number of ten digits, and opens the screen that takes it. */
export const useSendLoginCode = (onEnd?: () => void) => {
  const navigation = useNavigation();
  const asked = useRef<{ mobile: string; deliveryChannel: DeliveryChannel }>(undefined);
  const { callGenerateOTP, loading } = useGenerateOTP(
    undefined,
    () => {
      onEnd?.();
      if (asked.current) navigation.navigate('VerifyOtp', asked.current);
    },
    ({ message, graphQLErrors: [first] }) => {
      onEnd?.();
      if (first?.data?.is_device_limit_exceeded) navigation.navigate('MaxDeviceLimitError');
      else Toast({ message: message || envConfig.DEFAULT_ERROR_MESSAGE, isShort: false });
    },
  );

  const sendLoginCode = (mobile: string, deliveryChannel: DeliveryChannel) => {
    asked.current = { mobile, deliveryChannel };
    return callGenerateOTP({
      deliveryChannel,
      mobileNumber: toSentNumber(mobile),
      requestType: OTP_REQUEST_TYPE.login,
    });
  };

  return { sendLoginCode, isSendingCode: loading };
};
