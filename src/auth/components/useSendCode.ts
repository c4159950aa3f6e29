import { useRef, useState } from 'react';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import type { DeliveryChannel } from '@/auth/rules/otpConstants';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { envConfig } from '@/core/settings/envConfig';
import { useNavigation } from '@/core/useNavigation';
import { Toast } from '@/ui/overlays/Toast';

export interface SentCode {
  mobile: string;
  deliveryChannel: DeliveryChannel;
}

interface Options {
  /** One of OTP_REQUEST_TYPE. */
  requestType: string;
  onSent: (code: SentCode) => void;
  /** Called in any case, first. */
  onEnd?: () => void;
}

/** Sends a one-time code to a number, and tells why when it can't be sent. */
export const useSendCode = ({ requestType, onSent, onEnd }: Options) => {
  const navigation = useNavigation();
  const asked = useRef<SentCode>(undefined);
  // Longer than the request: the device is looked at first.
  const [isSendingCode, setSending] = useState(false);
  const end = () => {
    setSending(false);
    onEnd?.();
  };
  const { callGenerateOTP } = useGenerateOTP(
    undefined,
    () => {
      end();
      if (asked.current) onSent(asked.current);
    },
    ({ message, graphQLErrors: [first] }) => {
      end();
      if (first?.data?.is_device_limit_exceeded) navigation.navigate('MaxDeviceLimitError');
      else Toast({ message: message || envConfig.DEFAULT_ERROR_MESSAGE, isShort: false });
    },
  );

  const sendCode = (mobile: string, deliveryChannel: DeliveryChannel) => {
    setSending(true);
    asked.current = { mobile, deliveryChannel };
    return callGenerateOTP({ deliveryChannel, mobileNumber: toSentNumber(mobile), requestType });
  };

  return { sendCode, isSendingCode };
};
