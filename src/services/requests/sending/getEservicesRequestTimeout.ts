import { envConfig } from '@/core/settings/envConfig';

/** Despite their name, these aren't codes, but the milliseconds until the app stops waiting for an answer. */
export const TimeoutCodes = {
  DEFAULT_READ_TIMEOUT: 30_000,
  BILL_PAYMENTS_TIMEOUT: 60_000,
  TELCO_REQUEST_TIMEOUT: 60_000,
  WALLETS_REQUEST_TIMEOUT: 60_000,
  TOP_UP_TIMEOUT: 30_000,
  DIGITAL_TRANSACTIONS_TIMEOUT: 60_000,
  REMITTANCE_TIMEOUT: 60_000,
  ECOMMERCE_TIMEOUT: 60_000,
} as const;

const timeouts = new Map<string, number>([
  [envConfig.BILL_PAYMENTS_API_BASE_URL, TimeoutCodes.BILL_PAYMENTS_TIMEOUT],
  [envConfig.TELCO_API_BASE_URL, TimeoutCodes.TELCO_REQUEST_TIMEOUT],
  [envConfig.WALLETS_API_BASE_URL, TimeoutCodes.WALLETS_REQUEST_TIMEOUT],
  [envConfig.VELORA_API_BASE_URL, TimeoutCodes.TOP_UP_TIMEOUT],
  [envConfig.DIGITAL_PRODUCTS_API_BASE_URL, TimeoutCodes.DIGITAL_TRANSACTIONS_TIMEOUT],
  [envConfig.REMITTANCE_API_BASE_URL, TimeoutCodes.REMITTANCE_TIMEOUT],
  [envConfig.ECOMMERCE_API_BASE_URL, TimeoutCodes.ECOMMERCE_TIMEOUT],
]);

export const getEservicesRequestTimeout = (baseURL: string) =>
  timeouts.get(baseURL) ?? TimeoutCodes.DEFAULT_READ_TIMEOUT;
