/**
 * Paths of the REST services, by area. Each request also names its service, because two services can have the same
 * path.
 */
export const restPaths = {
  MY_REWARDS: {
    TRANSACTIONS_GET_ACTIVE: 'transactions/get-active',
    TRANSACTIONS: 'transactions',
  },
  SHORT_LINKS: {
    POST_LINK: 'links',
  },
  AUTH: {
    VERIFY_MOBILE_NUMBER_V2: 'auth/verify-mobile-number-v2',
  },
  TOKARA_WALLET: {
    GET_TOPUP_CATEGORIES: 'v1/topup_options',
    GET_LINKED_BANK_ACCOUNTS: 'store/xendit/v1/linked_accounts',
    CREATE_CUSTOMER: 'store/xendit/v1/create_customer',
    LINK_ACCOUNT: 'store/xendit/v1/link_account',
    RELINK_ACCOUNT: 'store/xendit/v1/relink_account',
    PIMORAS_ORDER: 'pimoras_order',
    GET_COLLECTION_DATES: 'scheduled_visit_dates',
    GET_COLLECTION_DATES2: 'available_topup_dates',
    UNLINK_ACCOUNT: 'store/xendit/v1/unlink_account',
    GET_HISTORY: 'store/loyalty-points',
    DISPUTE_TRANSACTION: 'util/notify-team',
    GET_PAYMENT_OPTIONS: 'store/v1/payment_options',
    GET_XENDIT_SOURCES: 'store/xendit/v1/sources',
    GET_BANKS_FROM_WALLET: 'topup/ot/v1/provider_banks',
    GET_PIMORA_REQUEST_STATUS: 'v1/get_pimora_request_status',
    CANCEL_TOPUP: 'cancel_topup',
    GET_SHIPPER_TOPUP_DETAILS: 'get_shipper_topup_details',
    UPDATE_TOPUP: 'update_topup',
    CHECK_CANCELLED_SHIPPER_TOPUP: 'check_cancelled_primary_shipper_topup',
  },
  TRANSACTION_HISTORY: {
    GET_HISTORY: 'history',
    GET_DETAILS: 'order_details',
  },
  TRANSACTION_RECEIPT: {
    GET_RECEIPT: 'payment/receipt',
    GET_WALLET_RECEIPT: 'receipt',
    GET_HISTORY_RECEIPT: 'receipt',
  },
  STORE_CREDIT_DETAILS: {
    GET_STORES_LIST: 'v1/get-stores-list',
    GET_CREDIT_OPTIONS_LIST: 'v2/credit-service-option/get-list',
    GET_LIMITS: 'v2/credit/get-limits',
    GET_EXPECTED_BILLING_DATE: 'v2/transaction/get-expected-billing-date',
    GET_CREDIT_TYPE_LIST: 'v2/credit-type/get-list',
    GET_UNIFIED_STORE_DETAILS: 'v2/get-store-unified-details',
  },
  INSURANCE: {
    POST_REGISTRATION: 'registration',
    PATCH_REGISTRATION: 'registration/{id}',
    GET_REGISTRATION: 'registration',
  },
  MESSAGES: {
    GET_HISTORY: 'history',
  },
  MY_LEDRA: {
    BILL_SUMMARY: 'v2/bill/get-summary-by-service',
    GET_REPORT_ISSUES: 'v1/issue/get-types',
    CLEAR_CREDIT: 'v1/clear-credit',
    CLEAR_OUTSTANDING_DUE: 'v3/payment/clear-outstanding-due',
    GET_CREDIT_INFO_LIST: 'v3/get-credit-info-list',
    GET_TRANSACTIONS: 'v2/transaction/get-list',
    REPORT_ISSUE: 'v1/issue/add',
    INITIATE_PAYMENT: 'v1/payment-service/initiate-payment',
    INSTALLMENT_BILL_SUMMARY: 'v3/ledra-installment/get-bill-summary',
  },
  E_KALYO_HISTORY: {
    GET_HISTORY: 'history',
    GET_TRANSACTION: 'order_details',
  },
  SCAN_QR: {
    VALIDATE_LEDRA_COLLECTOR: 'validate_data',
    GET_MERCHANTS_LIST: 'list_merchants',
    GET_OUTBOUND_MERCHANTS: 'get_all_merchants',
    GET_MERCHANT_DETAILS: 'get_merchant_details',
    CREATE_PAYMENT: 'create_payment',
    GET_PAYMENT_STATUS: 'get_payment_details',
  },
  QRPH: {
    GET_STATUS: 'optin_api/get_status',
    APPLY_QR: 'optin_api/apply',
    GET_FREE_QR_CODE: 'v2/get_free_qr_code',
    GET_DIGITAL_QR_URLS: 'v2/get_digital_qr_urls',
    ACTIVATE_QR: 'optin_api/v2/validate_qr',
    UPDATE_STATUS: 'optin_api/store_update_status',
  },
  GEO_CODING: {
    GEO_CODE_JSON: 'geocode/json',
    STATIC_MAP: 'staticmap',
  },
  PLAY_STORE: {
    APP_DETAILS: 'apps/details',
  },
  UNIVERSAL_SCANNER: {
    IDENTIFY_QR: 'identify_qr',
  },
  KYC: {
    SUBMIT_ID: 'accepted-ids',
    GET_ACCESS_KYC: 'get_access_kyc',
    VERIFICATION: 'verification',
  },
  CASH_LOAN: {
    GET_CONFIGURATION: 'get_configuration',
    GET_ORDER_DETAILS: 'get_order_details',
  },
  REPORT_TICKETS_ISSUES: {
    REPORTED_ISSUES: 'report-issue/reported-issue-v2',
    ADD_ISSUE: 'report-issue/add-issue-v2',
  },
  REQUEST_CREDIT_LINE: {
    GET_LIMITS: 'v1/credit-line/get-current-list',
    REQUEST_NEW_LIMIT: 'v1/credit-line/increase-req',
  },
  FINSERV_UTILS: {
    GET_QRPH_AND_LEDRA_STATS: 'v1/qrph-ledra-stats',
  },
  OUTBOUND: {
    GET_OUTBOUND_PAYMENT_METHODS: 'get_payment_methods',
  },
} as const;
