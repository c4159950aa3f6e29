import { getAttemptsLeft, isAttemptsMessage } from '@/auth/rules/mpinFailure';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import { VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/tables/otpConstants';
import { MPIN_BTM_SHEET } from '@/auth/tables/verificationOptionTables';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { TRANSACTION_GENERATE_OTP, TRANSACTION_VERIFY_MPIN, TRANSACTION_VERIFY_OTP } from './transactionAuthQueries';

// Each trigger takes `{ variables }` of its operation.

/** The id of the payment that a proof releases. Proving who one is to set an MPIN must release none. */
export const getAssessmentId = (source?: string) =>
  isMPINSetup(source) || isMPINReset(source) ? null : keyValueStore.get(storageKeys.X_RISK_ID) || null;

interface GenerateOptions {
  onCompleted?: () => void;
  onFailed?: (message: string) => void;
}

export const useTransactionGenerateOTP = ({ onCompleted, onFailed }: GenerateOptions = {}) => {
  const { queryData, loading } = useZTMutation({
    query: TRANSACTION_GENERATE_OTP,
    location: 'useTransactionGenerateOTP',
    onCompleted: () => onCompleted?.(),
    onError: ({ message }) => onFailed?.(message),
  });
  return { generateOTP: queryData, loading };
};

interface VerifyOTPOptions {
  onCompleted?: () => void;
  /** Gets one of VERIFY_OTP_GQL_ERROR_CODES, and nothing when the server has not judged the code. */
  onFailed?: (code?: string | number) => void;
}

/** Checks a code. Only an answer that says so proves anything; any other counts as a wrong code. */
export const useTransactionVerifyOTP = ({ onCompleted, onFailed }: VerifyOTPOptions = {}) => {
  const { queryData, loading } = useZTMutation<{ transaction_verify_otp?: { verified?: boolean } | null }>({
    query: TRANSACTION_VERIFY_OTP,
    location: 'useTransactionVerifyOTP',
    onCompleted: ({ transaction_verify_otp: answer }) =>
      answer?.verified === true ? onCompleted?.() : onFailed?.(VERIFY_OTP_GQL_ERROR_CODES.WRONG_OTP),
    onError: ({ graphQLErrors }) => onFailed?.(graphQLErrors[0]?.code),
  });
  return { verifyOTP: queryData, loading };
};

interface MPINRefusal {
  /** The server has told how many tries are left. */
  isInvalidAttemptsError: boolean;
  errCount: number;
}

interface VerifyMPINOptions {
  onCompleted?: () => void;
  /** The error is missing when the server answered without saying that the MPIN is right. */
  onFailed?: (refusal: MPINRefusal, error?: RequestFailure) => void;
}

export const useTransactionVerifyMPIN = ({ onCompleted, onFailed }: VerifyMPINOptions = {}) => {
  const { queryData, loading } = useZTMutation<{ transaction_verify_mpin?: { verified?: boolean } | null }>({
    query: TRANSACTION_VERIFY_MPIN,
    location: 'useTransactionVerifyMPIN',
    onCompleted: ({ transaction_verify_mpin: answer }) =>
      answer?.verified === true ? onCompleted?.() : onFailed?.({ isInvalidAttemptsError: false, errCount: 0 }),
    onError: (error) => {
      const message = error.graphQLErrors[0]?.message;
      const errCount = getAttemptsLeft(message, MPIN_BTM_SHEET.MPIN_ATTEMPT_BE_REPALCE_TEXT_1);
      onFailed?.({ isInvalidAttemptsError: isAttemptsMessage(message), errCount }, error);
    },
  });
  return { verifyMPIN: queryData, loading };
};
