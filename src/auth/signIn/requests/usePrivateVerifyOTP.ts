import { useRef, useState } from 'react';
import { incorrect_otp, success_otp } from '@/analytics/events/signIn';
import { VERIFY_OTP } from '@/auth/requests/authGraphqlDocuments';
import { firebaseAuthSignIn } from '@/auth/requests/firebaseAuth';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import type { OTPCheck, VerifiedOTP } from '@/auth/requests/useVerifyOTP';
import { OTP_REQUEST_TYPE, VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import { toSentNumber } from '@/auth/rules/sentNumber';
import { texts } from '@/auth/texts';
import { screenNames } from '@/contract/names/screenNames';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { answered, type RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';
import { usePrivateGetBigProfile } from './usePrivateGetBigProfile';

const { signOut } = sessionOperations;
const timeToRead = 1000;

/** The error that the screen shows, the text of the toast, and whether the failure ends the session. */
const judge = ({
  networkError,
  message,
  graphQLErrors,
}: RequestFailure): [reason: string, toast: string, endsSession: boolean] => {
  if (networkError) return [message, message, false];
  const [first] = graphQLErrors;
  if (!first) return ['Invalid OTP', texts.ENTERED_A_WRONG_OTP_LOGGING_YOU_OUT, true];
  const reason = first.message || 'Cannot Proceed request, please retry logging-in.';
  const isWrongCode =
    reason === 'Invalid OTP' || (first.data?.code ?? first.code) === VERIFY_OTP_GQL_ERROR_CODES.WRONG_OTP;
  return isWrongCode
    ? [reason, `${reason}. ${texts.CHECK_YOUR_SMS_INBOX}`, false]
    : [reason, `${texts.OTP_ERROR} ${reason}, ${texts.WE_ARE_LOGGING_YOU_OUT}`, true];
};

/**
 * Checks the code with which a signed-in owner verifies the phone number again. If it is right, the session gets new
 * tokens.
 */
export const usePrivateVerifyOTP = (
  onErrorText: (reason: string) => void,
  onFailed?: () => void,
  onVerified?: () => void,
) => {
  const [isVerified, setVerified] = useState(false);
  const failedAttempts = useRef(0);
  const { flowEventParameter } = useGetAuthorizationFlow();
  const { runGetBigProfile } = usePrivateGetBigProfile(signOut);

  const parameters = () => ({
    ...flowEventParameter,
    failed_attempt_counts: failedAttempts.current,
    current_screen_name: screenNames.OTPVerificationActivity,
  });

  const { queryData, loading } = useZTMutation<VerifiedOTP>({
    query: VERIFY_OTP,
    location: 'VERIFY_OTP',
    isProof: true,
    onCompleted: async ({ response }) => {
      const tokens = answered(response);
      success_otp({ parameters: parameters() });
      // Save the tokens now and not after the next steps, because the owner may have signed out by then.
      saveTokens(tokens);
      await firebaseAuthSignIn();
      setVerified(true);
      onVerified?.();
      runGetBigProfile();
    },
    onError: (error) => {
      failedAttempts.current++;
      incorrect_otp({ parameters: parameters() });
      onFailed?.();
      const [reason, toast, endsSession] = judge(error);
      onErrorText(reason);
      Toast({ message: toast });
      if (endsSession) setTimeout(signOut, timeToRead);
    },
  });

  const callPrivateVerifyOTP = ({ otpCode = null, mobileNumber, requestType = OTP_REQUEST_TYPE.login }: OTPCheck) =>
    queryData({ variables: { code: otpCode, mobileNumber: toSentNumber(mobileNumber), requestType } });

  return { callPrivateVerifyOTP, privateVerifyOTPLoading: loading || isVerified };
};
