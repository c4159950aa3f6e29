import { eServiceTabs, orderingTabs } from './tabs';

/** The names of the app's editions. The setting `app` has one of these values. */
export const BUILD_CONFIG_APPS = { Zentaro: 'Storeline', Brivo: 'Brivo', Crumbo: 'Crumbo', Nuro: 'Nuro' } as const;

export const X_APP_TYPES = {
  ZENTARO: 'ZENTARO',
  BRIVO: 'BRIVO',
  CRUMBO: 'CRUMBO',
  NURO: 'NURO',
  YUMBRA: 'YUMBRA',
} as const;

/** The name of each e-service in links, tables and requests. */
export const eServiceTypes = {
  DB_TELCO: 'telco',
  DB_BILLERS: 'billers',
  DB_WALLETS: 'wallets',
  DB_MERCHANTS: 'merchants',
  DB_DIGITAL: 'digital',
  DB_FINANCE: 'finance',
  DB_LEDRA: 'ledra',
  DB_QR_MERCHANTS: 'qr_merchants',
  DB_GAMING_OR_SUBSCRIPTION: 'gaming_or_subscription',
  VANTIRO_EXPRESS: 'vantiro_express',
  SHIPPER_TOPUP: 'shipper_topup',
  SUKI_CASHOUT: 'suki_cashout',
  MIRABO_PROMOS: 'mirabo_promos',
  SUKI_BOOK: 'suki_book',
  VOUCHERS: 'vouchers',
} as const;

export const statusCodes = {
  HTTP_STATUS_CODE_SUCCESS: 200,
  HTTP_STATUS_CODE_BAD_REQUEST: 400,
  HTTP_STATUS_CODE_UNAUTHORIZED: 401,
  HTTP_STATUS_CODE_FORBIDDEN: 403,
  HTTP_STATUS_CODE_TIMEOUT: 408,
  HTTP_STATUS_CODE_INCOMPLETE_SIGNUP: 428,
} as const;

/** Keys under which the session is stored. Never change them, because phones already have data under these keys. */
export const sessionKeys = {
  ACCCESS_TOKEN: 'ACCESS_TOKEN',
  REFRESH_TOKEN: 'REFRESH_TOKEN',
  PROFILE_DETAILS: 'PROFILE_DETAILS',
  MERCHANTS: 'MERCHANTS',
  PRODUCT_CATALOG: 'PRODUCT_CATALOG',
  IS_NEW_SELF_SIGNUP: 'IS_NEW_SELF_SIGNUP',
  IS_TERMS_ACCEPTED: 'IS_TERMS_ACCEPTED',
} as const;

/** The app's maker is also a merchant. These are its id and code. */
export const ownMerchant = { id: '1', code: 'ZENTARO' } as const;

/** Links on this domain open a screen of the app instead of a page. */
export const linkDomain = 'go.storeline.example';
/**
 * Web hosts of the app's maker. If a message or a banner has a link to one of them, the link opens a screen of the app.
 */
export const ownWebHosts = ['staging.storeline.example', 'admin.storeline.example'] as const;

export const tabConfigs = { DEFAULT_APP_CONFIG: orderingTabs, ESERVE_APP_CONFIG: eServiceTabs };
