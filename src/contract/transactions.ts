/**
 * How a payment stands. "PROGRESS" is kept of one whose end isn't known. With one of the last two, in the header
 * "x-risk-state", a service asks to have it approved, or refuses it.
 */
export const TRANSACTION_STATUS = {
  PROCESSING: 'PROCESSING',
  SUCCESSFUL: 'SUCCESSFUL',
  FAILURE: 'FAILURE',
  ORDER_NOT_PROCESSED: 'ORDER_NOT_PROCESSED',
  PROGRESS: 'PROGRESS',
  AUTHORIZE: 'AUTHORIZE',
  REJECT: 'REJECT',
} as const;
/** How a payment ended, as the app tells its owner. */
export type TransactionOutcome = Exclude<keyof typeof TRANSACTION_STATUS, 'PROGRESS' | 'AUTHORIZE' | 'REJECT'>;

/** What a payment is for, where its path doesn't tell. */
export const TRANSACTION_SERVICE = { OUTBOUND_PAYMENTS: 'OUTBOUND_PAYMENTS' } as const;

/** How a request to a credit, top-up or supplier service stands. */
export const STATUS_TYPES = {
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  PENDING: 'PENDING',
  PROCESSING: 'PROCESSING',
  COOLING_PERIOD: 'COOLING_PERIOD',
  COMPLETED_SUCCESS: 'COMPLETED_SUCCESS',
  COMPLETED_ERROR: 'COMPLETED_ERROR',
} as const;
