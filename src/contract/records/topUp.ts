import type { BankPaymentOption } from './bank';
import type { JsonText, Numeric } from './values';

/** A way to add coins. */
export interface TopUpOption {
  category_id: number;
  /** The name of this way to top up. The app has special rules for the names in `TOPUP_OPTIONS`. */
  heading: string;
  /** If this text is set, the app shows it in place of `heading`. */
  textHigh?: string;
  title?: string;
  subheading?: string;
  description?: string;
  image_source?: string;
  icon_color?: string;
  is_visible?: boolean;
  is_enabled?: boolean;
  display_order?: number;
  /** True if the owner deposits the money first and sends the proof of payment later. */
  submit_proof?: boolean;
  /** Steps, separated by "||". */
  instructions1?: string;
  instructions2?: string;
  boldInstructions?: string;
  /** The reason why the owner can't top up in this way now. */
  popup_message?: string;

  min_amount?: number;
  max_amount?: number;
  service_fee?: number;
  /** One of `SERVICE_FEE_TYPES`. */
  service_fee_type?: number;
  /** One of `CALCULATE_ON`. It says which amounts have a fee. */
  calculate_on?: string;
  min_amount_for_fee?: number;
  provider_source_id?: number;
  provider_id?: number;
}

/** A group of ways to add coins. */
export interface TopUpCategory {
  /** One of `TOPUP_CATEGORIES`. */
  category_id: number;
  category_is_enabled?: boolean;
  category_title?: string;
  category_subheading?: string;
  options: readonly TopUpOption[];
  image_source?: string;
  icon_color?: string;
  is_visible?: boolean;
  display_order?: number;
  /** URLs of pictures, separated by commas. */
  subheading_image?: string;
}

/** A `TopUpCategory` as the app stores it. `options` and `subHeadingImages` are the JSON texts of lists. */
export interface StoredTopUpCategory {
  categoryId: number;
  categoryIsEnabled: boolean;
  categoryTitle: string;
  categorySubHeading: string;
  options: JsonText;
  imageSource: string;
  iconColor: string;
  isVisible: boolean;
  displayOrder: number;
  subHeadingImages: JsonText;
}

export interface RechargeType {
  /** One of `TOPUP_RECHARGE_TYPE`. */
  id: number;
  is_active: boolean;
  name: string;
  description: string;
  updated_at: string;
  max_limit: number;
  min_limit: number;
  processing_fee: number;
  /** One of `FEE_TYPES`. The app copies it from the rider's `CollectionTerms`. */
  fee_type?: string;
}

export interface TopUpList {
  topup_categories?: readonly TopUpCategory[];
  recharge_types?: readonly RechargeType[];
  banner_image?: string;
}

/** A bank that the owner can use for a single top-up, with the limits and the fee. */
export interface TopUpBank extends Partial<TopUpOption> {
  channel_code: string;
  bank: Partial<BankPaymentOption['source']> & { provider_id?: number; provider_bank_id?: number };
}

export interface TopUpRequest {
  /** The id of the store's account. If it is empty, the app must not send the request. */
  from_account_id: string | number;
  store_username: string;
  c_order_id: string;
  amount: number;
  recharge_type_id: number;
  processing_fee: number;
  date?: string;
  has_scheduled_delivery?: boolean;
  is_new_flow?: boolean;
  [field: string]: unknown;
}

/**
 * The URLs for an online top-up. The owner pays on the page at `checkout_url`. At the end, that page opens one of the
 * two redirect URLs.
 */
export interface ResponseUrls {
  checkout_url?: string;
  /** The payment page, if there is no `checkout_url`. This page doesn't tell the app whether the owner has paid. */
  payment_url?: string;
  success_redirect_url?: string;
  failure_redirect_url?: string;
  reference_id?: Numeric;
  reference_number?: Numeric;
}

/** The result that the app shows after the owner has paid a store credit bill on the bank's page. */
export interface ResponseStatusInfo {
  status?: string;
  amount?: number;
  paymentMethod?: string;
  billId?: number;
  isSuccessful?: boolean;
}

/** Switches for the rows in the summary of a top-up. */
export interface PaymentSummarySwitches {
  /** If this is missing, the summary shows the fee. */
  showServiceFee?: boolean;
  showDate?: boolean;
  showTopUpAmount?: boolean;
}

/** The answer to a request for a rider. */
export interface RiderTopUp {
  amount: number;
  requested_delivery_date: string;
  status: string;
  c_order_id: string;
}

/** A request for a rider who hasn't come yet. */
export interface PendingTopUp {
  id: Numeric;
  amount: number;
  c_order_id?: string;
  requested_delivery_date?: string;
  has_scheduled_delivery?: boolean;
  /** True if a rider already has the request. Then the owner can't change the request any more. */
  has_assigned_shipper?: boolean;
}

/** The fee of a rider who collects cash, and the amounts that the rider accepts. */
export interface CollectionTerms {
  minimum_amount?: number;
  maximum_amount?: number;
  fee_value?: number;
  /** One of `FEE_TYPES`. */
  fee_type?: string;
  /** One of `CHARGING_TYPES`. */
  charge_type?: string;
}

/** A request for a rider, with the data that decide whether the owner can still change it. */
export interface PendingTopUpDetails extends PendingTopUp, CollectionTerms {
  /** One of `UNPLANNED_TOPUP_STATUS`. A request that the owner has cancelled is "COMPLETED_ERROR", too. */
  status?: string;
  recharge_type_id?: number;
  /** From this time, such as "16:00", a request for tomorrow can't be changed any more. */
  cutoff_time?: string;
}

/** A day on which a rider can collect cash. */
export interface CollectionDate extends CollectionTerms {
  /** For example "2027-01-05". */
  date: string;
  /** True if the rider also brings an order on that day. */
  has_scheduled_delivery: boolean;
  recent_topup_request?: readonly PendingTopUp[];
}

export interface CollectionDates {
  visit_dates?: readonly CollectionDate[];
  /** From this time, such as "16:00", no rider can be asked to come tomorrow. */
  cutoff_time?: string;
  /** True if riders collect cash only when they bring an order. */
  is_blocked?: boolean;
  unblocked_on?: string;
}

/** The store's own QR code for payments, with the URLs of its pictures. */
export interface DigitalQr {
  qr_id: string;
  url: string;
  standee_url: string;
  store_name: string;
}
