import type { Biller } from './biller';
import type { JsonText, Numeric } from './values';

/** A mobile network, or a maker of games and films. */
export interface LoadProvider {
  id: number;
  key: string;
  name: string;
  /** One of `telcoCategories`. */
  category?: string;
  /** "1" if the provider is online, "0" if it is offline. */
  status?: string;
  subtext?: string;
  image_url?: string;
  /** True if customers give their mobile number. False if they give an account number. */
  is_mobile_number?: Numeric | boolean;
  /** An example of an account number. The owner can't type a longer number than this example. */
  sample_format?: string;
  /** The mask for customers' numbers, if it isn't the usual one. Each 9 stands for a digit. */
  number_pattern?: string;
  wallet_id?: string;
  sku?: string;
}

/** A product that a customer buys: load, or a code for a game. */
export interface LoadProduct {
  id: Numeric;
  code: string;
  display_name?: string;
  description?: string;
  /** Pesos. */
  face_value?: number;
  status?: Numeric;
  plan_type?: string;
  /** The pesos that the store gets back if it pays with coins (`pmora`) or store credit (`vlora`). */
  rebates?: Partial<Record<'pmora' | 'vlora', { rebate_value?: number }>>;

  // For digital products, these two fields replace `display_name` and `face_value`
  name?: string;
  amount?: Numeric;
}

export interface DigitalProvider {
  id: number;
  name: string;
  key?: string;
  category?: string;
  status?: string;
  image_url?: string;
  isActive?: boolean;
  isBlocked?: boolean;
  wallet_id?: string;
  sku?: string;
}

/** A way to put cash into an e-wallet. If there are several ways, all their names contain the e-wallet's name. */
export interface WalletProvider {
  wallet_id: string;
  name: string;
  header?: string | null;
  description?: string;
  /** The position in the list: lower numbers come first. Wallets without a number come last. */
  provider_priority?: number;
  is_active?: boolean;
  is_enabled?: boolean;
  is_blocked?: boolean;
  /** The smallest and the largest cash-in, in pesos. */
  min_amount?: Numeric;
  max_amount?: Numeric;
  image_url?: string;
  /** A `FormDefinition`. */
  form_fields?: JsonText;
  sku?: string;
}

/** A row in the group of an e-wallet. It is the header of the group, or one of its options. */
export interface WalletAccordionEntry extends WalletProvider {
  providerName: string;
  is_accordion: true;
  isAccordionHeader: boolean;
  isAccordionOption: boolean;
}

export interface OnlineShop {
  id: number;
  /** The app has its own logos for the names "lazada" and "shopee". */
  name: string;
  simple_name?: string;
  title?: string;
  is_enabled?: boolean;
  is_blocked?: boolean;
  is_active?: boolean;
  show_banner?: boolean;
  show_orders?: boolean;
  /** The kind of parcel service that the shop offers, such as "delivery". */
  merchant_type?: string;
  is_scannable?: boolean;
  /** Despite its name, "APP" means that a tap opens the shop's `user_link`. Any other value opens the partner's app. */
  redirect_type?: string;
  user_link?: string;
  logo_url?: string;
}

export interface OnlineShopProduct {
  id: Numeric;
  category: string;
  title?: string;
  image?: string;
  /** Pesos. */
  price?: number;
  rebate?: Numeric;
  rating?: number;
  reviews?: number;
  /** The `simple_name` of the product's shop. */
  merchant?: string;
  affiliate_links?: string;
}

/** Any entry in a list of providers. Each kind has fields of its own. */
export type EServiceProvider = LoadProvider | DigitalProvider | WalletProvider | OnlineShop | Biller;

/** The newest answer of an e-service, with the providers that the store can use. */
export interface ServiceRecord<Response> {
  /** True if the app offers this service. The name is misleading, because the field is about one service only. */
  all_services?: boolean;
  response?: Response;
}
