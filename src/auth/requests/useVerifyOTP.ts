import { useRef, useState } from 'react';
import { finish_signin, incorrect_otp, success_otp } from '@/analytics/events/signIn';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { texts } from '@/auth/texts';
import { loginFlow } from '@/contract/mpin';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { envConfig } from '@/core/settings/envConfig';
import { useGoBack } from '@/core/useGoBack';
import { answered, type RequestFailure } from '@/services/requests/requestFailure';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';
import { VERIFY_OTP } from './authGraphqlDocuments';
import { firebaseAuthSignIn } from './firebaseAuth';
import { getShieldDeviceIntelligence } from './shieldDeviceIntelligence';
import { numberToProve, numberUnknown } from './storeNumber';
import { hasTokens, type SessionTokens, useCompleteLogin } from './useCompleteLogin';

export interface VerifiedOTP {
  response?: SessionTokens | null;
}

export interface OTPCheck {
  otpCode?: string | null;
  /** The number that the owner has entered, with its leading 0. */
  mobileNumber?: string | null;
  requestType?: string;
}

export interface OTPFailure {
  message: string;
  code?: string | number | null;
  data?: Readonly<Record<string, unknown>>;
  /** True if the service has refused the code. After any other failure, the owner can send the same digits again. */
  isRefusal?: boolean;
}

const describe = (failure: RequestFailure): OTPFailure => {
  const { isRefusal, networkError } = failure;
  if (networkError) return { message: `${texts.NETWORK_ERROR_MESSAGE} ${failure.message}`, isRefusal };
  const [first] = failure.graphQLErrors;
  if (!first) return { message: texts.INVALID_OTP_YOU_ENTERED_WRONG_OTP };
  const { message, data, code } = first;
  return {
    isRefusal,
    message: message || texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN,
    data: data ?? {},
    code: data?.code ?? code ?? null,
  };
};

const current_screen_name = screenNames.OTPVerificationActivity;

/**
 * Checks the one-time code of a login, and then completes the sign-in. If `isStopped` is true, it only checks the code.
 * If `onFailed` is null, a toast shows the error.
 */
export const useVerifyOTP = (
  failedAttempts?: { readonly current: number },
  onFailed: ((failure: OTPFailure) => void) | null = () => {},
  onVerified?: (answer: VerifiedOTP) => void,
  isStopped = false,
) => {
  const [loading, setLoading] = useState(false);
  const enteredNumber = useRef<string>('');
  const goBack = useGoBack();
  const completeLogin = useCompleteLogin(() => {
    setLoading(false);
    goBack();
  });

  const fail = (reason: OTPFailure) => {
    if (onFailed) onFailed(reason);
    else Toast({ message: reason.message, isShort: false });
    setLoading(false);
  };

  const { queryData, error } = useZTMutation<VerifiedOTP>({
    query: VERIFY_OTP,
    location: 'VERIFY_OTP',
    isProof: true,
    onCompleted: async (answer) => {
      answered(answer.response);
      await firebaseAuthSignIn();
      onVerified?.(answer);
      if (isStopped) return;
      const tokens = answer.response;
      if (!hasTokens(tokens)) return fail({ message: texts.CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN });
      completeLogin({
        tokens,
        report: () => {
          success_otp({ parameters: { current_screen_name } });
          finish_signin({ parameters: { current_screen_name } });
        },
        marks: [
          [envConfig.IS_NEW_SELF_SIGNUP, 'FALSE'],
          [storageKeys.CONTACT_NO, enteredNumber.current],
        ],
      });
    },
    onError: (failure) => {
      const reason = describe(failure);
      fail(reason);
      if (reason.message === 'Incorrect OTP') {
        const failed_attempt_counts = failedAttempts?.current;
        incorrect_otp({ parameters: { failed_attempt_counts, flow: loginFlow, current_screen_name } });
      }
    },
  });

  const callVerifyOTP = async ({ otpCode = null, mobileNumber, requestType = OTP_REQUEST_TYPE.login }: OTPCheck) => {
    enteredNumber.current = mobileNumber ?? '';
    setLoading(true);
    const number = await numberToProve(enteredNumber.current);
    if (number === undefined) return fail({ message: numberUnknown.message });
    return getShieldDeviceIntelligence({
      code: otpCode,
      mobileNumber: number,
      requestType,
      onShieldDataReceived: async (check) => {
        const { error: failure } = await queryData({
          variables: { ...check, deviceIntelligence: storedDeviceIntelligence() },
        });
        // If the sign-in is lost, `onError` doesn't run, so end the loading here.
        if (failure) setLoading(false);
      },
      onShieldDataFailed: () => setLoading(false),
    });
  };

  return { callVerifyOTP, loading, error };
};
