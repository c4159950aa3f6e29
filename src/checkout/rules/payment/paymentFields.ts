/** Rows of a payment summary that are drawn in a way of their own. */
export const FIELDS = {
  MOBILE_NUMBER: 'mobile_number',
  TOTAL: 'total',
  AMOUNT_TO_BE_RECEIVED: 'AMOUNT_TO_BE_RECEIVED',
  REBATE_AMOUNT_PROMO: 'REBATE_AMOUNT_PROMO',
} as const;
