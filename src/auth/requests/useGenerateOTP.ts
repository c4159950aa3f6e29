import { OTP_DELIVERY_CHANNEL, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { appStrings } from '@/core/appStrings';
import { RequestFailure } from '@/services/requests/requestFailure';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { GENERATE_OTP } from './authGraphqlDocuments';
import { getShieldDeviceIntelligence } from './shieldDeviceIntelligence';

interface OTPRequest {
  mobileNumber?: string | null;
  deliveryChannel?: string;
  requestType?: string;
}

/** Nothing has left the device, as without a connection. */
const notSent = new RequestFailure({
  networkError: { message: appStrings.SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER, headers: {} },
});

/** Sends a one-time code to its owner. The first argument is unused. */
export const useGenerateOTP = (
  _options?: unknown,
  onCompleted?: () => void,
  onError?: (error: RequestFailure) => void,
) => {
  const { queryData, loading } = useZTMutation({ query: GENERATE_OTP, location: 'GENERATE_OTP', onCompleted, onError });

  const callGenerateOTP = ({
    mobileNumber = null,
    deliveryChannel = OTP_DELIVERY_CHANNEL.sms,
    requestType = OTP_REQUEST_TYPE.login,
  }: OTPRequest) =>
    getShieldDeviceIntelligence({
      mobileNumber,
      deliveryChannel,
      requestType,
      onShieldDataReceived: (request) =>
        queryData({ variables: { ...request, deviceIntelligence: storedDeviceIntelligence() } }),
      onShieldDataFailed: () => onError?.(notSent),
    });

  return { callGenerateOTP, loading };
};
