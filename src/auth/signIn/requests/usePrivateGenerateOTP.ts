import { firebaseAuthSignOut } from '@/auth/requests/firebaseAuth';
import { useGenerateOTP } from '@/auth/requests/useGenerateOTP';
import { texts } from '@/auth/texts';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { isUnAuthorizedWithoutForbidden } from '@/core/values/statusTests';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { Toast } from '@/ui/overlays/Toast';

/** The message for a failure, and whether the failure ends the session. */
const judge = ({ networkError, graphQLErrors }: RequestFailure): [message: string, endsSession: boolean] => {
  const [first] = graphQLErrors;
  const code = first?.data?.code;
  const isRefused =
    isUnAuthorizedWithoutForbidden(code) || String(code) === String(envConfig.HTTP_STATUS_CODE_INCOMPLETE_SIGNUP);
  if (isRefused && envConfig.IS_STORELINE) return [`${texts.REQUEST_OTP_FAILED} ${code}`, true];
  if (networkError) return [texts.CHECK_NETWORK_CONNECTION, false];
  return [first ? first.message || 'Unable to Login' : texts.REQUEST_OTP_FAILED_LOGIN_ERROR, true];
};

/** Sends a code to a signed-in owner, to verify the phone number again. `onDone` gets true if the code was sent. */
export const usePrivateGenerateOTP = (onDone: (isSent: boolean) => void) => {
  const { callGenerateOTP, loading } = useGenerateOTP(
    undefined,
    async () => {
      await firebaseAuthSignOut();
      Toast({ message: texts.REQUEST_OTP_SUCCESS, kind: 'good' });
      onDone(true);
    },
    (error) => {
      onDone(false);
      const [message, endsSession] = judge(error);
      Toast({ message });
      if (endsSession) sessionOperations.signOut();
    },
  );
  return { callPrivateGenerateOTP: callGenerateOTP, privateGenerateOTPLoading: loading };
};
