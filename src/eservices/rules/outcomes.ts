import { billStatusCodes, telcoStatusCodes, walletResponseCodes, walletStatusCodes } from '@/contract/eServiceCodes';
import { STATUS_TYPES, TRANSACTION_STATUS, type TransactionOutcome } from '@/contract/transactions';

type Test = (status?: unknown) => boolean;

const isOneOf =
  (...codes: readonly string[]): Test =>
  (status) =>
    codes.includes(String(status ?? ''));

/** True if a payment was made, or is still being processed. */
export const isPaidOrOpen = isOneOf(TRANSACTION_STATUS.SUCCESSFUL, TRANSACTION_STATUS.PROCESSING);

/** True if a payment was made. Services differ in their word for it. */
const isMade = isOneOf(telcoStatusCodes.STATUS_SUCCESSFUL, STATUS_TYPES.SUCCESS, walletStatusCodes.STATUS_COMPLETED);

/**
 * True if a status may only say that the request itself was successful. A code or an order number in the same answer then
 * shows that the payment was made.
 */
export const isOfRequest = (status?: string) => status?.toUpperCase() === STATUS_TYPES.SUCCESS;

/** Makes a function that turns a service's status into a result. An empty or unknown status counts as failed. */
const outcomeBy =
  (isSuccessful: Test, isProcessing: Test, notProcessed: string) =>
  (status?: unknown): TransactionOutcome => {
    if (isSuccessful(status)) return TRANSACTION_STATUS.SUCCESSFUL;
    if (isProcessing(status)) return TRANSACTION_STATUS.PROCESSING;
    return status === notProcessed ? TRANSACTION_STATUS.ORDER_NOT_PROCESSED : TRANSACTION_STATUS.FAILURE;
  };

export const isTelcoSuccessful = isMade;
export const isTelcoProcessing = isOneOf(telcoStatusCodes.STATUS_PENDING, telcoStatusCodes.STATUS_PROGRESS);
export const isTelcoFailed = isOneOf(telcoStatusCodes.STATUS_FAILED, telcoStatusCodes.ORDER_NOT_PROCESSED);
export const setTelcoPaymentStatus = outcomeBy(
  isTelcoSuccessful,
  isTelcoProcessing,
  telcoStatusCodes.ORDER_NOT_PROCESSED,
);

export const isWalletSuccessful = isMade;
export const isWalletProcessing = isOneOf(
  walletStatusCodes.STATUS_PROCESSING,
  walletStatusCodes.STATUS_CREDIT_TIMEOUT,
  walletStatusCodes.STATUS_CREDIT_ERROR,
  walletStatusCodes.PROGRESS,
);
/** @public */
export const isWalletFailed = isOneOf(
  '',
  walletStatusCodes.STATUS_FAILED,
  walletStatusCodes.STATUS_FAILED_MANUAL,
  walletStatusCodes.STATUS_VALIDATION_ERROR,
);
/** True if the service received this cash-in before. The customer may already have the money. */
export const isDuplicateOrder = isOneOf(...Object.values(walletResponseCodes));
export const setWalletsPaymentStatus = outcomeBy(
  isWalletSuccessful,
  isWalletProcessing,
  walletStatusCodes.ORDER_NOT_PROCESSED,
);

export const isBillPaymentSuccessful = isMade;
export const isBillPaymentProcessing = isOneOf(billStatusCodes.STATUS_PENDING, billStatusCodes.STATUS_PROGRESS);
export const setBillerPaymentStatus = outcomeBy(
  isBillPaymentSuccessful,
  isBillPaymentProcessing,
  billStatusCodes.ORDER_NOT_PROCESSED,
);

/** Makes a function that returns nothing for an unknown status. The app then looks up the payment. */
const ifKnown =
  (codes: Readonly<Record<string, unknown>>, outcomeOf: typeof setTelcoPaymentStatus) => (status?: unknown) =>
    isMade(status) || Object.values(codes).includes(status) ? outcomeOf(status) : undefined;
export const knownTelcoOutcome = ifKnown(telcoStatusCodes, setTelcoPaymentStatus);
export const knownWalletOutcome = ifKnown(walletStatusCodes, setWalletsPaymentStatus);
export const knownBillOutcome = ifKnown(billStatusCodes, setBillerPaymentStatus);
