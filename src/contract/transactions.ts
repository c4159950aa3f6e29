/** States of a payment. */
export const TRANSACTION_STATUS = {
  PROCESSING: 'PROCESSING',
  SUCCESSFUL: 'SUCCESSFUL',
  FAILURE: 'FAILURE',
  ORDER_NOT_PROCESSED: 'ORDER_NOT_PROCESSED',
  /** The app stores this state while the payment's result isn't known. */
  PROGRESS: 'PROGRESS',
  /** The owner must approve the payment. This state and "REJECT" come in the header "x-risk-state". */
  AUTHORIZE: 'AUTHORIZE',
  /** The service refuses the payment. */
  REJECT: 'REJECT',
} as const;
/** The results of a payment that the app can show to the owner. */
export type TransactionOutcome = Exclude<keyof typeof TRANSACTION_STATUS, 'PROGRESS' | 'AUTHORIZE' | 'REJECT'>;

/** Tells the security service what a payment is for, if the path of the request doesn't show it. */
export const TRANSACTION_SERVICE = { OUTBOUND_PAYMENTS: 'OUTBOUND_PAYMENTS' } as const;

/** States of a request, such as the request for a higher credit limit. */
export const STATUS_TYPES = {
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  PENDING: 'PENDING',
  PROCESSING: 'PROCESSING',
  COOLING_PERIOD: 'COOLING_PERIOD',
  COMPLETED_SUCCESS: 'COMPLETED_SUCCESS',
  COMPLETED_ERROR: 'COMPLETED_ERROR',
} as const;
