import { OTP_DELIVERY_CHANNEL, OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { appStrings } from '@/core/appStrings';
import { usePending } from '@/core/usePending';
import { RequestFailure } from '@/services/requests/requestFailure';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { GENERATE_OTP } from './authGraphqlDocuments';
import { getShieldDeviceIntelligence } from './shieldDeviceIntelligence';
import { numberToProve, numberUnknown } from './storeNumber';

interface OTPRequest {
  mobileNumber?: string | null;
  deliveryChannel?: string;
  requestType?: string;
  deviceIntelligence?: unknown;
}

/** The failure if the request was not sent, for example without a connection. */
const notSent = new RequestFailure({
  networkError: { message: appStrings.SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER, headers: {} },
});

/**
 * Sends a one-time code to the owner. Ignores a second press while a code is being sent. The first argument is unused.
 * `onCompleted` gets the number to which the code was sent. The owner has to prove the code with this number.
 */
export const useGenerateOTP = (
  _options?: unknown,
  onCompleted?: (request: OTPRequest) => void,
  onError?: (error: RequestFailure) => void,
) => {
  const { queryData } = useZTMutation<unknown, OTPRequest>({
    query: GENERATE_OTP,
    location: 'GENERATE_OTP',
    onCompleted: (_, request = {}) => onCompleted?.(request),
    onError,
  });
  // `pending` is also set before the request, while the app updates the data about this device.
  const { pending, waitFor } = usePending();

  const callGenerateOTP = ({
    mobileNumber: entered,
    deliveryChannel = OTP_DELIVERY_CHANNEL.sms,
    requestType = OTP_REQUEST_TYPE.login,
  }: OTPRequest) =>
    waitFor(requestType, () =>
      getShieldDeviceIntelligence({
        onShieldDataReceived: async () => {
          const mobileNumber = await numberToProve(entered ?? '');
          if (mobileNumber === undefined) return onError?.(numberUnknown);
          const deviceIntelligence = storedDeviceIntelligence();
          return queryData({ variables: { mobileNumber, deliveryChannel, requestType, deviceIntelligence } });
        },
        onShieldDataFailed: () => onError?.(notSent),
      }),
    );

  return { callGenerateOTP, loading: pending !== '' };
};
