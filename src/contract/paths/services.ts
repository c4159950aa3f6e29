/**
 * Paths of the services. All of them have the same host. Each key is the setting that holds the service's base address.
 */
export const servicePaths = {
  API_URI: '/graphql',
  SIGNUP_TESTING_ZT: '/services/sign-up/',
  LUMO_TESTING_ZT: '/services/stores/',
  VELORA_API_BASE_URL: '/services/credit/',
  WALLETS_TOPUP_API_BASE_URL: '/services/top-up/',
  WALLETS_API_BASE_URL: '/services/wallets/',
  TRANSACTION_HISTORY_API_BASE_URL: '/services/activities/',
  GEOCODING_BASE_URL: '/services/geocoding/',
  TELCO_API_BASE_URL: '/services/load/',
  DIGITAL_PRODUCTS_API_BASE_URL: '/services/digital-products/',
  BILL_PAYMENTS_API_BASE_URL: '/services/bills/',
  BILL_PAYMENTS_API_BASE_URL_V2: '/services/bills-v2/',
  REMITTANCE_API_BASE_URL: '/services/remittance/',
  ECOMMERCE_API_BASE_URL: '/services/online-shops/',
  PAYMENTS_API_BASE_URL: '/services/payments/',
  INSURANCE_API_BASE_URL: '/services/insurance/',
  OUTBOUND_PAY_API_BASE_URL: '/services/suppliers/',
  OUTBOUND_PAY_API_BASE_URL_V2: '/services/suppliers-v2/',
  SCAN_TO_PAY_API_BASE_URL: '/services/scan-to-pay/',
  CASH_LOAN_API_BASE_URL: '/services/cash-loans/',
  REWARDS_BASE_URL: '/services/rewards/',
  FBM_API_BASE_URL: '/services/messenger/',
  MESSAGES_HISTORY_BASE_URL: '/services/messages/',
  LEDRA_QR_API_BASE_URL: '/services/collectors/',
  LEDRA_ONBOARDING_API_BASE_URL: '/services/credit-onboarding/',
  INVOICE_URL: '/services/invoices/',
  KYC_API_BASE_URL: '/services/identity/',
  PLAY_STORE_ZT_BASE_URL: '/services/app-store/',
  RETURNS_GOOGLE_SHEET_LINK: '/services/returns/',
  SHORT_LINKS_BASE_URL: '/services/short-links/',
  DOCUMENTS_BASE_URL: '/services/documents/',
} as const;

/** Name of the setting that holds a service's base address. */
export type ServiceSetting = keyof typeof servicePaths;
