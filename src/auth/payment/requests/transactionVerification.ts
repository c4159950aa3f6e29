import {
  TRANSACTION_GENERATE_OTP,
  TRANSACTION_VERIFY_MPIN,
  TRANSACTION_VERIFY_OTP,
} from '@/auth/requests/transactionAuthQueries';
import { getAttemptsLeft, isAttemptsMessage } from '@/auth/rules/mpinFailure';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import { OTP_TRANSACTION_TYPE, VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/store';
import { isGQLUnAuthenticated } from '@/core/values/statusTests';
import { doubtTransaction, heldRiskId } from '@/services/requests/heldTransaction';
import { storedDeviceIntelligence } from '@/services/requests/refreshDeviceIntelligence';
import type { GraphQLFailure, RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { transactionSlice } from '@/services/state/transactionSlice';

// Each trigger takes `{ variables }` of its operation. A passed check makes the service finish the payment: it leaves
// once for each time the owner asks.

/** The id of the payment that a proof releases. Proving who one is to set an MPIN must release none. */
export const getAssessmentId = (source?: string) =>
  isMPINSetup(source) || isMPINReset(source) ? null : heldRiskId() || null;

/** What every request about a one-time code says of the owner, the reason and the device. */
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
  /** Nobody has judged what was sent. */
  onNotJudged?: () => void;
}

/** Parts the failures that judge the owner's digits from those that say nothing of them. */
const judged =
  ({ onNotJudged }: CheckOptions, onRefused: (first: GraphQLFailure) => void) =>
  ({ graphQLErrors, networkError }: RequestFailure) => {
    const [first] = graphQLErrors;
    if (first && !isGQLUnAuthenticated(graphQLErrors)) return onRefused(first);
    // Without a status, nothing has left the phone.
    if (networkError?.statusCode !== undefined) doubtTransaction();
    onNotJudged?.();
  };

/** Whatever ends the asking while a proof is on its way, the payment isn't told as turned down. */
const inDoubt =
  <Check>(send: (check?: Check) => Promise<unknown>) =>
  async (check?: Check) => {
    const settle = doubtTransaction();
    await send(check);
    settle();
  };

interface VerifyOTPOptions extends CheckOptions {
  /** Gets one of VERIFY_OTP_GQL_ERROR_CODES, or another code with the server's words. */
  onFailed?: (code?: string | number, message?: string) => void;
}

/** Checks a code. Only an answer that says so proves anything; any other counts as a wrong code. */
export const useTransactionVerifyOTP = ({ onCompleted, onFailed, ...options }: VerifyOTPOptions = {}) => {
  const { queryData, loading } = useZTMutation<{ transaction_verify_otp?: { verified?: boolean } | null }>({
    query: TRANSACTION_VERIFY_OTP,
    location: 'useTransactionVerifyOTP',
    movesMoney: true,
    onCompleted: ({ transaction_verify_otp: answer }) =>
      answer?.verified === true ? onCompleted?.() : onFailed?.(VERIFY_OTP_GQL_ERROR_CODES.WRONG_OTP),
    onError: judged(options, ({ code, message }) => onFailed?.(code, message)),
  });
  return { verifyOTP: inDoubt(queryData), loading };
};

interface MPINRefusal {
  /** The server has told how many tries are left. */
  isInvalidAttemptsError: boolean;
  errCount: number;
}

interface VerifyMPINOptions extends CheckOptions {
  /** Gets nothing when the server answered without saying that the MPIN is right. */
  onFailed?: (refusal?: MPINRefusal) => void;
}

export const useTransactionVerifyMPIN = ({ onCompleted, onFailed, ...options }: VerifyMPINOptions = {}) => {
  const { queryData, loading } = useZTMutation<{ transaction_verify_mpin?: { verified?: boolean } | null }>({
    query: TRANSACTION_VERIFY_MPIN,
    location: 'useTransactionVerifyMPIN',
    movesMoney: true,
    onCompleted: ({ transaction_verify_mpin: answer }) => (answer?.verified === true ? onCompleted?.() : onFailed?.()),
    onError: judged(options, ({ message }) =>
      onFailed?.({
        isInvalidAttemptsError: isAttemptsMessage(message),
        errCount: getAttemptsLeft(message),
      }),
    ),
  });
  return { verifyMPIN: inDoubt(queryData), loading };
};
