const favourite = 'select-favourite-supplier-';

export const awarenessTestIds = {
  SCAN2_PAY_ONBOARD: { VIEW_SUPPLIERS_LIST_BTN: 'scan2-pay-onbaording-view-list-of-suppliers-btn' },
  PREFERRED_SUPPLIERS: {
    SAVE_SUPPLIER: `${favourite}save-supplier-btn`,
    UNLOCK_SCAN_TO_PAY: `${favourite}unlock-scan-to-pay-supplier-btn`,
    SEARCH_INPUT: `${favourite}search-input`,
    SUPPLIERS_LIST: `${favourite}list-item`,
    SUPPLIERS_LIST_CHECKBOX: `${favourite}list-item-checkbox`,
  },
  NO_SUPPLIER_FOUND: { BACK_TO_HOME: 'no-supplier-found-back-to-home-btn' },
  GO_TO_SUPPLIERS: { OPEN_THE_DOOR: 'go-to-suppliers-open-the-door-btn' },
  LOOK_FOR_QR: { FIND_QR: 'look-for-qr-find-qr-btn' },
  START_SHOPPING: { GROCERY_CART: 'start-shopping-grocery-cart-btn', CONTINUE: 'start-shopping-continue-btn' },
  INFORM_PAYMENT_METHOD: {
    OPTION_SELECTED: 'store-dialogue-option-selected-btn',
    CONTINUE: 'store-dialogue-continue-btn',
  },
  OPEN_SCANNER: { CONTINUE: 'open-scanner-continue-btn', SCAN_QR: 'open-scanner-scan-qr-btn' },
  ENTER_AMOUNT: { NUM_PAD: 'enter-amount-num-pad-btn', CONTINUE: 'enter-amount-num-continue-btn' },
  SELECT_PAYMENT: { LEDRA: 'select-payment-ledra-btn', CONTINUE: 'select-payment-continue-btn' },
  PAYMENT_CONFIRMATION: 'payment-confirmation-',
  SCHEDULE_VISIT: { CONTINUE: 'schedule-visit-continue-btn' },
  FEATURE_UNLOCKED: { GO_TO_SCAN_SUPPLIERS: 'feature-un-locked-go-to-supplier-btn' },
} as const;
