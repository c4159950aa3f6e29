import type { BankPaymentOption } from './bank';
import type { JsonText, Numeric } from './values';

/** A way to add coins. */
export interface TopUpOption {
  category_id: number;
  /** Its name; some mean a way of their own, `TOPUP_OPTIONS`. */
  heading: string;
  /** The name to show, where it differs. */
  textHigh?: string;
  title?: string;
  subheading?: string;
  description?: string;
  image_source?: string;
  icon_color?: string;
  is_visible?: boolean;
  is_enabled?: boolean;
  display_order?: number;
  /** It is paid as a deposit, and its proof is sent afterwards. */
  submit_proof?: boolean;
  /** Steps, parted by "||". */
  instructions1?: string;
  instructions2?: string;
  boldInstructions?: string;
  /** Why it can't be used now. */
  popup_message?: string;

  min_amount?: number;
  max_amount?: number;
  service_fee?: number;
  /** One of `SERVICE_FEE_TYPES`. */
  service_fee_type?: number;
  /** One of `CALCULATE_ON`: when the fee is due, beside the next amount. */
  calculate_on?: string;
  min_amount_for_fee?: number;
  provider_source_id?: number;
  provider_id?: number;
}

/** Ways that belong together. */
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
  /** Addresses of pictures, parted by commas. */
  subheading_image?: string;
}

/** A group as the app keeps it. `options` and `subHeadingImages` are the JSON texts of lists. */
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
  /** One of `FEE_TYPES`, from the day on which a rider comes. */
  fee_type?: string;
}

export interface TopUpList {
  topup_categories?: readonly TopUpCategory[];
  recharge_types?: readonly RechargeType[];
  banner_image?: string;
}

/** A bank by which a single top-up is paid, with the terms of an option. */
export interface TopUpBank extends Partial<TopUpOption> {
  channel_code: string;
  bank: Partial<BankPaymentOption['source']> & { provider_id?: number; provider_bank_id?: number };
}

export interface TopUpRequest {
  /** Empty, as the next, without a profile: no such request may be sent. */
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

/** The page on which an online top-up is paid, and where it ends. */
export interface ResponseUrls {
  checkout_url?: string;
  /** A page without an end that the app would see. */
  payment_url?: string;
  success_redirect_url?: string;
  failure_redirect_url?: string;
  reference_id?: Numeric;
  reference_number?: Numeric;
}

/** How the payment of a Ledra bill stands while its bank's page shows. */
export interface ResponseStatusInfo {
  status?: string;
  amount?: number;
  paymentMethod?: string;
  billId?: number;
  isSuccessful?: boolean;
}

/** Which rows the summary of a top-up has. */
export interface PaymentSummarySwitches {
  /** Shown unless it says no. */
  showServiceFee?: boolean;
  showDate?: boolean;
  showTopUpAmount?: boolean;
}

/** The answer of a request to a rider. */
export interface RiderTopUp {
  amount: number;
  requested_delivery_date: string;
  status: string;
  c_order_id: string;
}

/** A request whose rider is still to come. */
export interface PendingTopUp {
  id: Numeric;
  amount: number;
  c_order_id?: string;
  requested_delivery_date?: string;
  has_scheduled_delivery?: boolean;
  /** It can't be changed in the app any more. */
  has_assigned_shipper?: boolean;
}

/** What a rider takes, and for which amounts. */
export interface CollectionTerms {
  minimum_amount?: number;
  maximum_amount?: number;
  fee_value?: number;
  /** One of `FEE_TYPES`. */
  fee_type?: string;
  /** One of `CHARGING_TYPES`. */
  charge_type?: string;
}

/** A request with all that decides how it can still be changed. */
export interface PendingTopUpDetails extends PendingTopUp, CollectionTerms {
  /** One of `UNPLANNED_TOPUP_STATUS`; "COMPLETED_ERROR" once it has ended, however. */
  status?: string;
  recharge_type_id?: number;
  /** From then on a request for tomorrow stays as it is: "16:00". */
  cutoff_time?: string;
}

/** A day on which a rider can collect cash. */
export interface CollectionDate extends CollectionTerms {
  /** As "2027-01-05". */
  date: string;
  /** They come with an order anyway. */
  has_scheduled_delivery: boolean;
  recent_topup_request?: readonly PendingTopUp[];
}

export interface CollectionDates {
  visit_dates?: readonly CollectionDate[];
  /** From then on nobody can be asked for tomorrow: "16:00". */
  cutoff_time?: string;
  /** No rider comes for cash alone. */
  is_blocked?: boolean;
  unblocked_on?: string;
}

/** The store's own code for payments. */
export interface DigitalQr {
  qr_id: string;
  url: string;
  standee_url: string;
  store_name: string;
}
