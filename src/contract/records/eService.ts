import type { JsonText, Numeric } from './values';

/** A mobile network, or a maker of games and films. */
export interface LoadProvider {
  id: number;
  key: string;
  name: string;
  /** One of `telcoCategories`. */
  category?: string;
  /** "1" online, "0" offline. */
  status?: string;
  subtext?: string;
  image_url?: string;
  /** Whether its customers are known by their mobile number, else by an account. */
  is_mobile_number?: Numeric | boolean;
  /** An account number as long as the longest one. */
  sample_format?: string;
  /** How its customers' numbers are typed, where that isn't the usual way: 9 stands for a digit. */
  number_pattern?: string;
  wallet_id?: string;
  sku?: string;
}

/** Load, or a code for a game, as a customer buys it. */
export interface LoadProduct {
  id: Numeric;
  code: string;
  display_name?: string;
  description?: string;
  /** Pesos. */
  face_value?: number;
  status?: Numeric;
  plan_type?: string;
  /** What the store gets back, by what it pays with: coins or credit. */
  rebates?: Partial<Record<'pmora' | 'vlora', { rebate_value?: number }>>;

  // Of a digital product, in place of `display_name` and `face_value`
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

/** A way to put cash into an e-wallet. One wallet may have several: their names begin with its own. */
export interface WalletProvider {
  wallet_id: string;
  name: string;
  header?: string | null;
  description?: string;
  /** Lower ones first, missing ones last. */
  provider_priority?: number;
  is_active?: boolean;
  is_enabled?: boolean;
  is_blocked?: boolean;
  /** In pesos; both are allowed. */
  min_amount?: Numeric;
  max_amount?: Numeric;
  image_url?: string;
  /** A `FormDefinition`. */
  form_fields?: JsonText;
  sku?: string;
}

/** One of several ways into the same e-wallet, in their group. */
export interface WalletAccordionEntry extends WalletProvider {
  providerName: string;
  is_accordion: true;
  isAccordionHeader: boolean;
  isAccordionOption: boolean;
}

export interface OnlineShop {
  id: number;
  /** "lazada" and "shopee" have a logo in the app. */
  name: string;
  simple_name?: string;
  title?: string;
  is_enabled?: boolean;
  is_blocked?: boolean;
  is_active?: boolean;
  show_banner?: boolean;
  show_orders?: boolean;
  /** What it does with parcels, if it does. */
  merchant_type?: string;
  is_scannable?: boolean;
  /** "APP", or it opens by its link. */
  redirect_type?: string;
  user_link?: string;
  logo_url?: string;
}

/** What is sold in an online shop. */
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
  /** The `simple_name` of its shop. */
  merchant?: string;
  affiliate_links?: string;
}

/** One field of a form that a service describes. */
export interface FormField {
  key: string;
  /** A `DynamicViewType`, in any case. */
  type: string;
  label?: string;
  /** Shown in place of `label` by cash-ins and remittances. */
  title?: string;
  value?: string | number | boolean;
  default_value?: string | number | boolean;
  required?: boolean;
  regex?: string;
  /** The mask of what is typed. */
  pattern?: string;
  maxLength?: number;
  max_length?: number;
  editable?: boolean;
  isScannable?: number;
  is_scannable?: boolean;
  /** The service decodes what is scanned, and all of the form is filled with it. */
  scan_api?: boolean;
  errorMessage?: string;
  error?: string;
  message?: string;
  options?: readonly { label: string; value: string }[];
  /** The store's own number is refused. */
  for_same_number_validation?: boolean;
  /** Kept with the customer. */
  save_to_suki?: boolean;
  width?: number;
  height?: number;

  // Added by the app
  /** The value comes from a scanned code. */
  is_data_fetched?: boolean;
  /** What its screen finds wrong with the entry. */
  shownError?: string;
  autoSuggestData?: readonly BillSuggestion[];
}

/** A form as services send it: mostly as a text. */
export interface FormDefinition {
  views?: readonly FormField[];
}

/** The value of a form's field, under its key. */
export interface FieldValue {
  field: string;
  value: string;
}

/** A bill that was paid for a customer before. */
export interface BillSuggestion {
  /** The customer's account with the biller. */
  key: string;
  fields: readonly FieldValue[];
  searchitemId: string;
}

/** A way to send a customer the receipt. */
export interface ReceiptOption {
  id: number;
  /** "SMS", "EMAIL" … */
  comms_type: string;
  name: string;
  description: string;
  format: string;
  is_enabled: number;
  is_mandatory?: number;
  default?: number;
  /** Pesos. */
  cost?: string;
  /** This payment's message costs nothing. */
  sms_exempt?: number;
  data_type?: string;
  value?: string;

  // Added by the app
  selected?: boolean;
  error?: boolean;
}

/** Where a customer's receipt went. */
export type SentReceipt = Pick<ReceiptOption, 'comms_type' | 'value' | 'cost'>;

export interface Biller {
  id: number;
  name: string;
  short_name: string;
  image?: string;
  biller_category_id?: number;
  biller_category_name?: string;
  biller_type?: string;
  /** 1 online, 0 offline. */
  status: number;
  is_enabled: number;
  is_blocked: number;
  is_default: number;
  is_deleted?: number;
  /** The store's account with the biller. */
  account_id?: Numeric;
  account_enabled?: number;
  account_blocked: number;
  /** 1: the service looks at a bill before it is paid. */
  pre_paid_validation: number;
  /** What the customer pays beside the bill: pesos, or with the type "PERCENTAGE" a part of it. */
  pass_on_cost?: string;
  pass_on_cost_type?: string;
  rebate_amount?: string;
  rebate_percent?: string;
  tk_rebate?: string;
  tk_rebate_percent?: string;
  form_fields?: FormDefinition | JsonText;
  comms_options?: readonly SentReceipt[];
  /** Key of the field that tells one customer of the biller from another. */
  unique_identifier_field?: string;
  order_by?: number;
  color_code?: string;
  notice?: string;

  // Added by the app
  client_id?: string;
  eServiceType?: string;
  validation_token?: string;
}

export interface BillerCategory {
  id: number;
  name?: string;
  image?: string;
  icon?: string;
  tag?: string;
  order?: number;
  priority?: number;
}

/** Whoever can stand in a list of providers. Each kind has fields of its own. */
export type EServiceProvider = LoadProvider | DigitalProvider | WalletProvider | OnlineShop | Biller;

/** A service's payment in the customers' book. */
export interface BookEntry {
  key: string;
  reference_id?: string;
  service?: { merchant_id?: string; name?: string; type?: string };
  fields?: readonly FieldValue[];
  suki?: { id?: string; first_name?: string; last_name?: string; mobile_number?: string } | null;
}

/** How a payment ended, as its result screen tells it. */
export interface ServiceOutcome {
  /** One of `TRANSACTION_STATUS`. */
  status?: string;
  /** The same payment can be tried once more. */
  retry?: boolean;
  errorTitle?: string;
  errorMessage?: string;
  message?: string;
  rebate?: Numeric;
  /** The owner has proved the payment, and its end isn't known yet. */
  isFromRiskAuth?: boolean;
  /** The owner had asked for it before, and nothing was sent now. */
  isEarlier?: boolean;
  isSuccessful?: boolean;
  isProcessing?: boolean;
  client_id?: string;
  order_id?: string;
  reference_number?: string;
  amount?: Numeric;

  // By service: load; bill; cash-in; remittance; store credit; cash loan
  notASukiCustomer?: boolean;
  transaction_code?: string;
  /** Of a bill: its receipt can be seen. */
  hasReceipt?: boolean;
  uniqueIdentifier?: string | null;
  customer_number?: string;
  mobileNumber?: string;
  code?: string;
  hotline?: string;
  paymentMethod?: string;
  billId?: Numeric;
  display_name?: string;
  name?: string;
  account_number?: string;
  created_at?: string;
  payment_method?: string;
}

/** A line of a result's summary. */
export interface SummaryRow {
  header: string;
  message: string;
  isCollapsible?: boolean;
  /** The sign of the coins follows. */
  appendTokara?: boolean;
}

/** A sale in the history of the services. */
export interface ServiceSale {
  id: Numeric;
  provider_name?: string;
  provider_image?: string;
  product_offering?: string;
  product_config_code?: string;
  account_number?: string;
  total_amount_paid?: string;
  app_status?: string;
  /** As "Mon Jan 15 2024 14:30:00". */
  txn_date_time_ph?: string;
}

/** Parts of a sale's details: first what it was, then lists of lines, last what can be done about it. */
export interface ServiceSaleDetail {
  status?: string;
  image?: string;
  product_offering?: string;
  amount_paid?: string;
  name?: string;
  rank?: number;
  sub_views?: readonly {
    key: string;
    value?: string;
    /** "amount" for money. */
    type?: string;
    rank?: number;
    under_line?: boolean;
    mapping?: { concern?: Numeric };
  }[];
}

/** A recent e-service payment, kept on the device until its end is known and seen. */
export interface EServiceTransactionEntry {
  serviceName: string;
  /** An `EServicePayload`. */
  payload: JsonText;
  /** Without the leading 0. */
  phone_number: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  status: string;
  is_seen: boolean;
}

export interface EServicePayload {
  /** The app's own id of the payment: it tells entries apart. */
  order_id: string;
  name?: string;
  provider?: string;
  sku?: string;
  amount?: string;
}

/** What the services last said about themselves, by key. */
export interface ServiceRecord<Response> {
  /** The service is shown. */
  all_services?: boolean;
  response?: Response;
}
