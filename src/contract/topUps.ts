/** The service's ids for the groups of ways to top up the wallet. */
export const TOPUP_CATEGORIES = {
  CASH_PAYMENT_KAY_SHIPPER: 1,
  EWALLETS: 2,
  BANK_ACCOUNT_ONLINE: 3,
  OVER_THE_COUNTER: 4,
  ONE_TIME_PAYMENT: 5,
  INSTRUCTIONS: 6,
  QRPH: 7,
} as const;

/** The service's headings for some ways to top up. */
export const TOPUP_OPTIONS = {
  GCASH: 'GCash',
  USE_BDO_APP: 'BDO app',
  DEPOSIT_BDO_BRANCH: 'BDO branch',
  OTHER_BANKS: 'Other banks',
  M_LHUILLIER: 'M Lhuillier',
  CEBUANA_LHUILLIER: 'Cebuana Lhuillier',
} as const;

/** The type of a top-up for which the owner sends the proof of payment later. */
export const PLAIN_RECHARGE_TYPE = 1;

/** The service's ids for types of top-ups. Type 1 is `PLAIN_RECHARGE_TYPE`. */
export const TOPUP_RECHARGE_TYPE = {
  GCASH_TOPUP: 2,
  ONE_TIME_PAYMENT: 3,
  COINS_PH: 4,
  ONLINE_BANK_TRANSFER: 5,
  SHIPPER_TOP_UP: 6,
  SHIPPER_TOP_UP_WITHOUT_FEE: 7,
  UNPLANNED_TOPUP: 8,
} as const;

/** Results of an online top-up, as the app's screens and events name them. */
export const TOP_UP_STATUS = {
  SUCCESS: 'SUCCESS',
  PENDING: 'PENDING',
  PROCESSING: 'PROCESSING',
  NOT_KNOWN: 'NOT_KNOWN',
} as const;

/** The states of a request for a top-up, as the service sends them. */
export const TOP_UP_REQUEST_STATUS = {
  PENDING: 'PENDING',
  COMPLETED_SUCCESS: 'COMPLETED_SUCCESS',
  FAILED: 'FAILED',
  CANCELLED: 'CANCELLED',
  COMPLETED_ERROR: 'COMPLETED_ERROR',
} as const;

/** A request in one of these states brings no coins any more. */
export const failedTopUps: readonly unknown[] = [
  TOP_UP_REQUEST_STATUS.FAILED,
  TOP_UP_REQUEST_STATUS.CANCELLED,
  TOP_UP_REQUEST_STATUS.COMPLETED_ERROR,
];

/**
 * Rules for the fee of an online top-up. "MIN" is the option's `min_amount_for_fee`. For example, "LT_MIN" means that
 * only amounts below this minimum have a fee.
 */
export const CALCULATE_ON = {
  LT_MIN: 'lt_min',
  GTE_MIN: 'gte_min',
  NEVER: 'never',
  ALWAYS: 'always',
  GT_MIN: 'gt_min',
  LTE_MIN: 'lte_min',
} as const;

/** These rules say whether a rider takes a fee for collecting cash, and whether a minimum amount applies. */
export const CHARGING_TYPES = {
  FREE: 'FREE',
  FREE_EQUAL_GT_MIN: 'FREE_EQUAL_GT_MIN',
  WITHFEE_NO_MIN: 'WITHFEE_NO_MIN',
  /** With two underscores, as the service writes it. */
  WITHFEE_LT_MIN: 'WITHFEE__LT_MIN',
  WITHFEE_EQUAL_GT_MIN: 'WITHFEE_EQUAL_GT_MIN',
} as const;

/** Fee types of online top-ups. */
export const SERVICE_FEE_TYPES = { FIXED: 1, PERCENTAGE: 2 } as const;
/** Fee types of riders. */
export const FEE_TYPES = { FIXED: 'fixed', PERCENTAGE: 'percent', FREE: 'free' } as const;

/** Amounts in pesos. The screen for a top-up has a button for each of them. */
export const TOPUP_AMOUNTS = [100, 300, 500, 1000, 3000, 5000] as const;
