import {
  TRANSACTION_GENERATE_OTP,
  TRANSACTION_VERIFY_MPIN,
  TRANSACTION_VERIFY_OTP,
} from '@/auth/requests/transactionAuthQueries';
import { getAttemptsLeft, isAttemptsMessage, toMPINFailure } from '@/auth/rules/mpinFailure';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import { OTP_TRANSACTION_TYPE, VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { isGQLUnAuthenticated } from '@/core/values/statusTests';
import { heldRiskId, markProofUnanswered } from '@/services/payments/heldTransaction';
import type { GraphQLFailure, RequestFailure } from '@/services/requests/requestFailure';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { transactionSlice } from '@/services/state/transactionSlice';

/**
 * The id of the payment that the verification releases. It is null while the owner sets an MPIN, because that
 * verification must not release a payment.
 */
export const getAssessmentId = (source?: string) =>
  isMPINSetup(source) || isMPINReset(source) ? null : heldRiskId() || null;

/** The variables that all requests about a code or MPIN have in common. */
export const codeRequestVariables = (source?: string) => ({
  storeUsername: keyValueStore.get(storageKeys.USER_NAME),
  transactionType:
    isMPINSetup(source) || isMPINReset(source)
      ? OTP_TRANSACTION_TYPE.mpin
      : read(transactionSlice.selectors.transactionType) || OTP_TRANSACTION_TYPE.TOVRA_ORDERING,
  deviceIntelligence: storedDeviceIntelligence(),
});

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

interface CheckOptions {
  onCompleted?: () => void;
  /**
   * Runs if the service has neither accepted the code or MPIN nor clearly called it wrong. Gets the service's reason, if
   * it has refused the request.
   */
  onProofUnchecked?: (reason?: string) => void;
}

/**
 * Returns an error handler. It calls `onRefused` only if the service refused the code or MPIN. After any other failure,
 * the payment may have been made, so the app must not report it as rejected.
 */
const judged =
  (
    { onProofUnchecked }: CheckOptions,
    isRefusal: (failure: RequestFailure) => boolean,
    onRefused: (first: GraphQLFailure) => void,
  ) =>
  (failure: RequestFailure) => {
    const { graphQLErrors, networkError } = failure;
    const [first] = graphQLErrors;
    if (first && isRefusal(failure)) return onRefused(first);
    // If the failure has no HTTP status or is about the sign-in, the service hasn't accepted the code or MPIN.
    const isUnsent = networkError ? networkError.statusCode === undefined : isGQLUnAuthenticated(graphQLErrors);
    if (!isUnsent) markProofUnanswered();
    onProofUnchecked?.(failure.isRefusal ? failure.message : undefined);
  };

/** Handles an answer that neither accepts nor refuses the code or MPIN. */
const handleUnclearAnswer = ({ onProofUnchecked }: CheckOptions) => {
  markProofUnanswered();
  onProofUnchecked?.();
};

/**
 * Marks the payment as uncertain while the service checks a code or MPIN. If the owner leaves during this check, the
 * app doesn't report the payment as rejected.
 */
const inDoubt =
  <Check>(send: (check?: Check) => Promise<unknown>) =>
  async (check?: Check) => {
    const settle = markProofUnanswered();
    await send(check);
    settle();
  };

const codeRefusals: readonly unknown[] = Object.values(VERIFY_OTP_GQL_ERROR_CODES);
const isCodeRefusal = ({ graphQLErrors }: RequestFailure) => codeRefusals.includes(graphQLErrors[0]?.code);
const isMPINRefusal = (failure: RequestFailure) => {
  const { message, isLimitExceeded } = toMPINFailure(failure);
  return isAttemptsMessage(message) || isLimitExceeded === true;
};

interface VerifyOTPOptions extends CheckOptions {
  /** Gets one of VERIFY_OTP_GQL_ERROR_CODES, and the server's message. */
  onFailed?: (code?: string | number, message?: string) => void;
}

interface Proof {
  verified?: boolean | null;
}

export const useTransactionVerifyOTP = ({ onCompleted, onFailed, ...options }: VerifyOTPOptions = {}) => {
  const { queryData, loading } = useZTMutation<{ transaction_verify_otp?: Proof | null }>({
    query: TRANSACTION_VERIFY_OTP,
    location: 'useTransactionVerifyOTP',
    movesMoney: true,
    isProof: true,
    onCompleted: ({ transaction_verify_otp: answer }) => {
      if (answer?.verified === true) onCompleted?.();
      else if (answer?.verified === false) onFailed?.(VERIFY_OTP_GQL_ERROR_CODES.WRONG_OTP);
      else handleUnclearAnswer(options);
    },
    onError: judged(options, isCodeRefusal, ({ code, message }) => onFailed?.(code, message)),
  });
  return { verifyOTP: inDoubt(queryData), loading };
};

interface MPINRefusal {
  /** True if the server's answer says how many tries are left. Then `errCount` is this number. */
  isInvalidAttemptsError: boolean;
  errCount: number;
}

interface VerifyMPINOptions extends CheckOptions {
  /** `refusal` is missing if the answer only says that the MPIN is wrong. */
  onFailed?: (refusal?: MPINRefusal) => void;
}

export const useTransactionVerifyMPIN = ({ onCompleted, onFailed, ...options }: VerifyMPINOptions = {}) => {
  const { queryData, loading } = useZTMutation<{ transaction_verify_mpin?: Proof | null }>({
    query: TRANSACTION_VERIFY_MPIN,
    location: 'useTransactionVerifyMPIN',
    movesMoney: true,
    isProof: true,
    onCompleted: ({ transaction_verify_mpin: answer }) => {
      if (answer?.verified === true) onCompleted?.();
      else if (answer?.verified === false) onFailed?.();
      else handleUnclearAnswer(options);
    },
    onError: judged(options, isMPINRefusal, ({ message }) =>
      onFailed?.({
        isInvalidAttemptsError: isAttemptsMessage(message),
        errCount: getAttemptsLeft(message),
      }),
    ),
  });
  return { verifyMPIN: inDoubt(queryData), loading };
};
