const failures = { INVALID_CLIENT_ID: 402, STATUS_CODE_400: 400, STATUS_CODE_403: 403, INTERNAL_ERROR: 500 } as const;

/** Statuses and errors of a payment for load. Other services have their own tables below. */
export const telcoStatusCodes = {
  STATUS_SUCCESSFUL: 'SUCCESSFUL',
  STATUS_PENDING: 'PENDING',
  /** The app stores this status for a payment until the service has sent the result. */
  STATUS_PROGRESS: 'PROGRESS',
  STATUS_FAILED: 'FAILED',
  ORDER_NOT_PROCESSED: 'ORDER_NOT_PROCESSED',
  /** The service sends this message if it refuses the coupon of a purchase. */
  INVALID_VOUCHER: 'INVALID_VOUCHER',
  ...failures,
} as const;

export const billStatusCodes = {
  STATUS_SUCCESSFUL: 'SUCCESSFUL',
  STATUS_PENDING: 'PENDING',
  STATUS_PROGRESS: 'PROGRESS',
  STATUS_FAILED: 'FAILED',
  ORDER_NOT_PROCESSED: 'ORDER_NOT_PROCESSED',
} as const;

/** Reasons why a bill can't be paid: the biller refused it, or the biller couldn't be asked. */
export const billValidationErrors = { IC_BILLER_ERROR: 'IC_BILLER_ERROR', IC_ERROR: 'IC_ERROR' } as const;

export const remittanceStatusCodes = {
  STATUS_SUCCESSFUL: 'SUCCESSFUL',
  STATUS_PENDING: 'PENDING',
  STATUS_PROGRESS: 'PROGRESS',
  STATUS_FAILED: 'FAILED',
  ORDER_NOT_PROCESSED: 'ORDER_NOT_PROCESSED',
  ...failures,
} as const;

export const walletStatusCodes = {
  STATUS_COMPLETED: 'COMPLETED',
  STATUS_PROCESSING: 'PROCESSING',
  STATUS_CREDIT_TIMEOUT: 'CREDIT_TIMEOUT',
  STATUS_CREDIT_ERROR: 'CREDIT_ERROR',
  PROGRESS: 'PROGRESS',
  STATUS_FAILED: 'FAILED',
  STATUS_FAILED_MANUAL: 'FAILED_MANUAL',
  STATUS_VALIDATION_ERROR: 'VALIDATION_ERROR',
  ORDER_NOT_PROCESSED: 'ORDER_NOT_PROCESSED',
} as const;

/** Reasons why the service refuses a cash-in. */
export const walletResponseCodes = {
  WALLET_API_RESPONSE_CODE_DUPLICATE_ORDER_ID: 'DUPLICATE_ORDER_ID',
  WALLET_API_RESPONSE_CODE_DUPLICATE_TRANSACTION_ID: 'DUPLICATE_TRANSACTION_ID',
  WALLET_API_RESPONSE_CODE_DUPLICATE_TRANSACTION: 'DUPLICATE_TRANSACTION',
  WALLET_API_RESPONSE_CODE_MAXIMUM_ATTEMPT_REACHED: 'MAXIMUM_ATTEMPT_REACHED',
} as const;

/** If a mobile network is offline, the service sends this code as the title of its error. */
export const NETWORK_OFFLINE = 'NETWORK_OFFLINE';
