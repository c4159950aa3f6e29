/** Test ids on the screens of store credit. If an id starts with a hyphen, the id of its screen comes before it. */
export const ledraScreenTestIds = {
  LEDRA_AGREEMENT: {
    LEDRA_AGREEMENT: 'ledra-user-agreement',
    TITLE: 'ledra-user-agreement-title',
    WEB_VIEW: 'ledra-user-agreement-web-view',
    SUBTITLE: 'zentaro-and-q2l-terms-links',
    GO_BACK_TO_AGREE: 'ledra-user-agreement-go-back-to-agree',
  },
  MY_LEDRA_DASHBOARD: {
    VUDARUR_BAR: '-vudarur-bar',
    DURIDU_BAR: '-ekalyo-bar',
    LEDRA_DASHBOARD: 'ledra-dashboard',
    LOCKED_STATE: '-locked-state',
  },
  OUTSTANDING_BILLS: {
    HEADER: '-outstanding-bills-header',
    BODY: '-outstanding-bills-body',
    MANAGE_BILL_LINK: '-manage-bill-link',
    NO_BILLS_IMAGE: '-no-bills-image',
    NO_BILLS_BODY: '-no-bills-body',
  },
  SCAN_TO_PAY: {
    HEADER: '-scantopay-header',
    BANNER: '-scantopay-banner',
    BODY: '-scantopay-body',
    SUPPLIER_ICON: '-scantopay-supplier-icon',
    LINK: '-scantopay-link',
    LEDRA_SCAN_TO_PAY: 'ledra-scantopay',
    TITLE: '-title',
    CONTENT: '-content',
    SCAN_TO_PAY_BANNER: 'ledra-scantopay-banner',
    SUPPLIERS_BODY: '-suppliers-body',
    SUPPLIERS_LIST: '-suppliers-list',
    SUPPLIER: '-supplier',
    TERMS_BOTTOM_SHEET: 'ledra-scantopay-terms-bottom-sheet',
    ERROR_MODAL: 'ledra-scantopay-error-modal',
  },
  LEDRA_BILL_SUMMARY: {
    BILL_SUMMARY: 'ledra-bill-summary',
    DUE_TITLE: 'ledra-bill-due-title',
    DUE_DATE: 'ledra-bill-due-date',
    DUE_AMOUNT: 'ledra-bill-due-amount',
    TITLE: '-title',
    DETAIL: '-detail',
    TOTAL: '-total',
  },
  LEDRA_BILL_BREAKDOWN: {
    BILL_BREAKDOWN: 'ledra-bill-breakdown',
    TOTAL: 'ledra-bill-breakdown-total',
    TRANSACTION: 'ledra-bill-breakdown-transaction',
  },
  LEDRA_REPORT_ISSUE: {
    REPORT_ISSUE: 'ledra-report-issue',
    TITLE: 'ledra-report-issue-title',
    REPORT_ISSUE_OPTION: 'ledra-report-issue-option',
    ISSUE_TITLE: '-title',
    ISSUE_CONTENT: '-content',
  },
  LEDRA_TRANSACTION_HISTORY: {
    TRANSACTION_HISTORY: 'ledra-transaction-history',
    TITLE: 'ledra-transaction-history-title',
    TRANSACTION_CONTENT: 'ledra-transaction-content',
    TRANSACTION_AMOUNT: 'ledra-transaction-amount',
  },
  LEDRA_PAYMENT_DETAILS: {
    LINKED_BANKS_BOTTOM_SHEET: 'linked-banks-bottom-sheet',
    LINK_BANKS_BOTTOM_SHEET: 'link-banks-bottom-sheet',
  },
  LEDRA_INSTALLMENT_BILL_SUMMARY: { INSTALLMENT_SUMMARY: 'ledra-installment-bill-summary' },
  REQUEST_CREDIT_LIMIT: {
    REQUEST_CREDIT_LIMIT: 'request-credit-limit',
    HEADER: '-header',
    LIMIT: 'credit-limit',
    INPUT_AMOUNT: 'input-amount',
    PROCESSING_STATE: 'processing',
    COOLING_PERIOD_STATE: 'cooling-period',
    FAILED_STATE: 'failed',
    TITLE: '-title',
    SUBTITLE: '-subtitle',
    TIPS: '-tips',
  },
} as const;

const parts = { OPTION: 'option', LABEL: '-label', DESCRIPTION: '-description' } as const;
const picturedParts = { ...parts, TITLE: '-title', IMAGE: '-image' } as const;

/**
 * Test ids on the pages that explain the wallet and store credit. If an id starts with a hyphen, the id of its block
 * comes before it.
 */
export const walletOnboardingTestIds = {
  WALLET_ONBOARDING: {
    LEDRA_ENABLED: 'onboarding-ledra-enabled',
    LEDRA_NOT_ENABLED: 'onboarding-ledra-not-enabled',
    BRIVO_WALLET: 'onboarding-brivo-wallet',
    BACKGROUND_IMAGE: '-background-image',
    LOAN_CENTER_NOT_ENABLED: 'loan-center-not-enabled',
  },
  WALLET_FAQ: { FAQ_SECTION: 'faq-section', TITLE: 'title' },
  USER_TESTIMONALS: {
    TESTIMONALS_SECTION: 'testimonals-section',
    IMAGE: '-image',
    USER_TESTIMONAL: 'user-testimonal',
    USER_TESTIMONAL_TEXT: 'user-testimonal-text',
    USER_IMAGE: 'user-image',
    USER_NAME: 'user-name',
    USER_INFO: 'user-info',
  },
  HOW_TO_OBTAIN: {
    ...picturedParts,
    HOW_TO_OBTAIN: 'how-to-get-wallet',
    CONNECTING_WORD: '-connecting-word',
    CAPTION: '-caption',
  },
  HOW_TO_USE: { ...picturedParts, HOW_TO_USE_WALLET: 'how-to-use-wallet', BILLING_DAYS: '-billing-days' },
  WHAT_IS_WALLET: { ...picturedParts, WHAT_IS_WALLET: 'what-is-wallet' },
  LIMITS_CONTAINER: {
    LIMITS_CONTAINER: 'limtis-section',
    VUDARUR_LIMIT: 'vudarur-limit',
    DURIDU_LIMIT: 'duridu-limit',
  },
  VUDARUR_BENEFITS: { ...parts, VUDARUR_BENEFITS: 'vudarur-benefits' },
  LOAN_DETAILS: { ...parts, LOAN_DETAILS: 'loan-details' },
  HOW_IT_WORKS: { ...parts, HOW_IT_WORKS: 'how-it-works', TITLE: '-title' },
} as const;
