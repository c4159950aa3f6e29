const scanner = 'universal-qr-scanner';

export const scannerTestIds = {
  ERROR_MODAL: `${scanner}-error-modal`,
  LOADING_MESSAGE: `${scanner}-loading-message`,
  CAMERA_LOADING: `${scanner}-camera-loading`,
  CODE_READER: `${scanner}-code-reader`,
  FOOTER_BUTTON: `${scanner}-footer-button`,
} as const;

/** Test ids in the sheet for typed codes. The prefix of the sheet comes before them. */
export const codeEntryTestIds = {
  BACK: '-enter-promo-code-back-btn',
  TITLE: '-enter-promo-code-title',
  INPUT: '-enter-promo-code-input-field',
  FIELD: '-enter-code-field',
  KEY: '-enter-code-key-',
  SEND: '-enter-promo-code-redeem-promo-btn',
} as const;

const processing = 'scan2pay-payment-processing-';
const success = 'scan2pay-payment-success-';
const education = 'pay-supplier-education-';
const cashLoan = 'cash-loan-education-';

export const scanToPayTestIds = {
  MERCHANT: { LOGO: 'merchant-logo', NAME: 'merchant-name', LOCATION: 'merchant-location' },
  PROCESSING: {
    SCREEN: processing,
    REFERENCE: `${processing}payment-reference-id`,
    HOME: `${processing}back-to-home-button`,
  },
  SUCCESS: {
    SCREEN: success,
    RECEIPT: `${success}receipt`,
    REFERENCE: `${success}payment-reference-id`,
    DOWNLOAD: `${success}download-receipt-button`,
    TRANSACTION: `${success}view-ledra-button`,
    HELP: `${success}need-help-bottomsheet`,
  },
  ERROR: { SCREEN: 'scan2pay-payment-error-', TRY_AGAIN: 'scan2pay-payment-error-button' },
  EDUCATION: {
    TITLE: `${education}title`,
    INSTRUCTION: `${education}instruction-`,
    CONTINUE: `${education}continue-button`,
  },
  CASH_LOAN: {
    SCREEN: cashLoan,
    TITLE: `${cashLoan}title`,
    DESCRIPTION: `${cashLoan}description`,
    INSTRUCTION: `${cashLoan}instruction-`,
    CONTINUE: `${cashLoan}continue-button`,
  },
} as const;
