import type { LoyaltyStatus } from './loyalty';
import type { JsonText, Numeric } from './values';

export type ServiceStatus = 'ACTIVE' | 'BLOCKED' | 'INACTIVE';

/** The store's account with the ordering service. */
export interface FmcgProfile {
  account?: {
    id?: Numeric;
    username?: string;
    store?: {
      name?: string;
      customer_name?: string;
      contact_no?: string;
      referral_code?: string;
      referral_msg?: string;
    };
  };
  config?: { warehouse_id?: Numeric; store_app_inbox_limit?: Numeric };
}

export interface StoreProfile {
  name?: string;
  customer_name?: string;
  store_type?: string;
  store_format?: string;
  store_category_id?: Numeric;
  retailer_type?: string;
  photo?: string;
  /** The longitude. `point_y` is the latitude. */
  point_x?: Numeric;
  point_y?: Numeric;
  address?: string;
  home_details?: string;
  street?: string;
  subdivision?: string;
  landmark?: string;
  locality?: string;
  city?: string;
  province?: string;
  cluster_id?: Numeric;
  gstin?: string;
  /** More data that the owner has given about the store. */
  additional_store_info?: JsonText;
}

interface StoreRecord {
  id?: string;
  name?: string;
  address?: string;
  is_mobile_verified?: boolean;
  store_category?: { name?: string; payment_options?: string[] };
  store_profile?: StoreProfile;
  tierProgress?: LoyaltyStatus;
}

/** The profile as the server sends it and the device stores it. */
export interface ProfileRecord {
  name?: string;
  fmcg_profile?: JsonText;
  vantiro_partner?: JsonText;
  fmcg_account_id?: string;
  fmcg_store_id?: string;
  fmcg_token?: string;
  fmcg_cookie?: string;
  store?: StoreRecord;
}

/** The signed-in store's data, as the screens use them. */
export interface ProfileDetails {
  fmcgAccountId: string;
  fmcgStoreId: string;
  id?: string;
  name?: string;
  /** The value of the store's coins, in pesos. */
  points: number;
  store?: StoreRecord;
}

export interface StoreServiceStatuses {
  QRPH?: ServiceStatus;
  TELCO?: ServiceStatus;
  LEDRA?: ServiceStatus;
  WALLETS?: ServiceStatus;
  ESERV?: ServiceStatus;
  FMCG?: ServiceStatus;
  ORDERS?: ServiceStatus;
  /** The number of orders that the store has placed. */
  FMCG_COUNT?: number;
  QRPH_COUNT?: number;
}

export interface StoreTier {
  id?: string;
  name?: string;
  code?: string;
  cover_type?: string;
  service_mapping?: Record<string, unknown>;
}
