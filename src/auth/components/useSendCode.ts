import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import type { DeliveryChannel } from '@/auth/rules/otpConstants';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { useTellInFront } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { useNavigation } from '@/core/useNavigation';
import { Toast } from '@/ui/overlays/Toast';

interface Options {
  /** One of OTP_REQUEST_TYPE. */
  requestType: string;
  onSent: (deliveryChannel: DeliveryChannel, mobileNumber: string) => void;
  /** Runs after the request, before `onSent` or the error message. */
  onEnd?: () => void;
}

/** Sends a one-time code to a number. If that fails, it tells the owner why. */
export const useSendCode = ({ requestType, onSent, onEnd }: Options) => {
  const navigation = useNavigation();
  const tellInFront = useTellInFront();
  const { callGenerateOTP, loading: isSendingCode } = useGenerateOTP(
    undefined,
    ({ deliveryChannel, mobileNumber }) => {
      onEnd?.();
      tellInFront(() => onSent(deliveryChannel as DeliveryChannel, String(mobileNumber)));
    },
    ({ message, graphQLErrors: [first] }) => {
      onEnd?.();
      if (first?.data?.is_device_limit_exceeded) tellInFront(() => navigation.navigate('MaxDeviceLimitError'));
      else Toast({ message: message || envConfig.DEFAULT_ERROR_MESSAGE, isShort: false });
    },
  );

  const sendCode = (mobile: string, deliveryChannel: DeliveryChannel) =>
    callGenerateOTP({ deliveryChannel, mobileNumber: toSentNumber(mobile), requestType });

  return { sendCode, isSendingCode };
};
