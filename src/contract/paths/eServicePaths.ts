/** Paths of the e-services, each below the base URL of its service. */
export const eServicePaths = {
  telco: {
    GET_PROVIDER_STATUS: 'providers/status',
    GET_PROVIDER_PRODUCTS: 'providers/products',
    POST_TELCO_LOAD: 'load',
    GET_ORDER_STATUS: 'orders/status',
    GET_MULTIPLE_ORDER_STATUS: 'orders/statuses',
    GET_TELCO_REBATE: 'rebates',
  },
  billers: {
    GET_BILLER_CATEGORIES: 'billers/categories',
    GET_BILLER_LIST: 'billers',
    GET_FORM_FIELDS: 'billers/form-fields',
    GET_COMMS_OPTIONS: 'billers/receipt-options',
    POST_VALIDATE_PAYMENT: 'payments/validate',
    POST_FETCH_QR_DATA: 'payments/scan',
    POST_PAY_BILL: 'payments',
    GET_PAYMENT_STATUS: 'payments/status',
  },
  wallets: {
    GET_WALLETS: 'wallets',
    POST_LOAD_WALLET: 'cash-in',
    GET_ORDER_STATUS: 'orders/status',
    /** Asks a rider to collect cash. */
    POST_REQUEST_TOPUP: 'top-up-requests',
  },
  remittance: {
    GET_PARTNERS: 'partners',
    GET_PROCESSING_FEE: 'processing_fee',
    POST_SEND: 'send',
    POST_RECEIVE: 'receive',
  },
  onlineShopping: { GET_STORE_MERCHANTS: 'merchants', GET_PRODUCTS: 'products' },
} as const;
