export const testIds = {
  CONFIRM_ORDER_SCREEN: {
    PREFIX: 'confirm-order',
    CONFIRM: 'confirm-order-btn',
    EDIT_CART: 'confirm-order-edit-cart-btn',
    getAppliedPromoTestId: ({ voucher_code = '' }: { voucher_code?: string }, index: string) =>
      `applied-promo-${voucher_code}-${index}`,
  },
  ORDER_DELIVERY_SCREEN: { DELIVERY_DATE: 'delivery-date', CONFIRM: 'confirm-delivery-date-btn' },
  PAYMENT_DETAILS_SCREEN: {
    PAY: 'payment-details-pay-btn',
    PAYMENT_SUMMARY: '-payment-details-payment-summary',
    getOptionTestId: (id: number) => `payment-option-${id}`,
  },
  ENTER_AMOUNT: { FIELD: 'enter-amount-field', PROCEED: 'enter-amount-proceed-btn', KEY: 'enter-amount-' },
  ORDER_PAYMENT_SCREEN: {
    CONFIRM: 'order-payment-confirm-btn',
    ORDER_WITHOUT_PROMOS: 'order-without-promos-btn',
    EDIT_CART: 'order-payment-edit-cart-btn',
    KEEP_DATE: 'order-payment-keep-date-btn',
    OTHER_DATE: 'order-payment-other-date-btn',
  },
  ORDER_SUCCESS_SCREEN: {
    PREFIX: 'order-success',
    TRACK: 'order-success-track-btn',
    NEXT_CART: 'order-success-next-cart-btn',
    TOP_UP: 'order-success-top-up-btn',
    TOP_UP_AMOUNT: 'order-success-top-up-amount',
    TOP_UP_SUBMIT: 'order-success-top-up-submit-btn',
  },
  ORDER_STATUS_SCREEN: {
    PREFIX: 'order-status',
    ORDER_AGAIN: 'order-status-order-again-btn',
    OTHER_WAY: 'order-status-other-way-btn',
    REPORT: 'order-status-report-btn',
  },
  CONNECTION_ISSUE_SCREEN: { PREFIX: 'connection-issue', TRY_AGAIN: 'connection-issue-try-again-btn' },
  RESERVATION: {
    getDateTestId: (position = 0) => `reserve-date-${position}`,
    RESERVE: 'reserve-date-btn',
    CLOSE: 'reserve-date-close-btn',
  },
  DELIVERY_DATES_SHEET: 'delivery-dates-sheet-btn',
  UNAVAILABLE_DELIVERY_DATE: 'unavailable-delivery-date',
  COMPLETE_REQUIREMENTS: 'complete-requirements',
} as const;
