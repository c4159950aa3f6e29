import { VERIFY_OTP } from '@/auth/requests/authGraphqlDocuments';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { toSentNumber } from '@/auth/rules/sentNumber';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';

interface Options {
  onCompleted?: (response: unknown) => void;
  onError?: (error: RequestFailure) => void;
}

interface CodeCheck {
  otpCode?: string | null;
  mobileNumber?: string | null;
  deviceIntelligence?: unknown;
}

/** Checks the one-time code of a sign-up. The owner gets tokens later, when the store is enrolled. */
export const useSignUpVerifyOTP = ({ onCompleted, onError }: Options = {}) => {
  const { queryData, loading, called } = useZTMutation<{ response?: unknown }>({
    query: VERIFY_OTP,
    location: 'VERIFY_OTP',
    isProof: true,
    onCompleted: ({ response }) => onCompleted?.(response),
    onError,
  });

  const callSignUpVerifyOTP = ({ otpCode = null, mobileNumber, deviceIntelligence = '' }: CodeCheck) =>
    queryData({
      variables: {
        code: otpCode,
        mobileNumber: toSentNumber(mobileNumber),
        requestType: OTP_REQUEST_TYPE.signup,
        deviceIntelligence,
      },
    });

  return { callSignUpVerifyOTP, loading, called };
};
