/** Kinds of ways to put coins into the wallet, by the service's ids. */
export const TOPUP_CATEGORIES = {
  EWALLETS: 1,
  BANK_ACCOUNT_ONLINE: 2,
  CASH_PAYMENT_KAY_SHIPPER: 3,
  OVER_THE_COUNTER: 4,
  ONE_TIME_PAYMENT: 5,
  INSTRUCTIONS: 6,
} as const;

/** Headings by which the service names single ways. */
export const TOPUP_OPTIONS = {
  GCASH: 'GCash',
  USE_BDO_APP: 'BDO app',
  DEPOSIT_BDO_BRANCH: 'BDO branch',
  OTHER_BANKS: 'Other banks',
  M_LHUILLIER: 'M Lhuillier',
  CEBUANA_LHUILLIER: 'Cebuana Lhuillier',
} as const;

export const TOPUP_RECHARGE_TYPE = {
  GCASH_TOPUP: 1,
  ONE_TIME_PAYMENT: 2,
  COINS_PH: 3,
  ONLINE_BANK_TRANSFER: 4,
  SHIPPER_TOP_UP: 5,
  SHIPPER_TOP_UP_WITHOUT_FEE: 6,
  UNPLANNED_TOPUP: 7,
} as const;

export const TOP_UP_STATUS = { SUCCESS: 1, PENDING: 2, PROCESSING: 3 } as const;

/** When a rider who collects cash takes a fee for it. */
export const CHARGING_TYPES = {
  FREE: 'FREE',
  FREE_EQUAL_GT_MIN: 'FREE_EQUAL_GT_MIN',
  WITHFEE_NO_MIN: 'WITHFEE_NO_MIN',
  WITHFEE_LT_MIN: 'WITHFEE_LT_MIN',
  WITHFEE_EQUAL_GT_MIN: 'WITHFEE_EQUAL_GT_MIN',
} as const;

export const SERVICE_FEE_TYPES = { FIXED: 1, PERCENTAGE: 2 } as const;

/** Pesos that the amount keypad offers at a tap. */
export const TOPUP_AMOUNTS = [100, 300, 500, 1000, 3000, 5000] as const;
