import type { JsonText, Numeric } from './values';

/** The result of a payment, with the data for its result screen. */
export interface ServiceOutcome {
  /** One of `TRANSACTION_STATUS`. */
  status?: string;
  /** True if the owner can try the same payment again. */
  retry?: boolean;
  errorTitle?: string;
  errorMessage?: string;
  message?: string;
  rebate?: Numeric;
  /** Despite its name, this is true if the owner has confirmed the payment, but its result isn't known yet. */
  isFromRiskAuth?: boolean;
  /**
   * True if the service hasn't received the payment yet. If the owner tries again, the app sends the same reference, so
   * that the service can't take the payment twice.
   */
  isMissing?: boolean;
  /** True if the owner had already asked for this payment, so nothing new was sent. */
  isEarlier?: boolean;
  isSuccessful?: boolean;
  isProcessing?: boolean;
  client_id?: string;
  order_id?: string;
  reference_number?: string;
  amount?: Numeric;

  // Each field below is set by only some of the services.
  notASukiCustomer?: boolean;
  transaction_code?: string;
  /** True if the owner can open the receipt of the bill. */
  hasReceipt?: boolean;
  uniqueIdentifier?: string | null;
  customer_number?: string;
  mobileNumber?: string;
  code?: string;
  hotline?: string;
  paymentMethod?: string;
  billId?: Numeric;
  /** What is left to pay of a credit bill, if only a part of it was paid. */
  amountLeft?: Numeric;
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
  /** True if a coin sign follows the message. */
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

/**
 * One part of a sale's details. The first part says what was sold. The last part has the buttons, such as the one that
 * opens the receipt.
 */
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
    /** "amount" if `value` is an amount of money. */
    type?: string;
    rank?: number;
    under_line?: boolean;
    mapping?: { concern?: Numeric };
  }[];
}

/** A recent e-service payment. The phone keeps it until the owner has seen its result. */
export interface EServiceTransactionEntry {
  serviceName: string;
  /** An `EServicePayload`. */
  payload: JsonText;
  /** The phone number without the leading 0. */
  phone_number: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  status: string;
  is_seen: boolean;
}

export interface EServicePayload {
  /** The id that the app gives to this payment. */
  order_id: string;
  name?: string;
  provider?: string;
  sku?: string;
  amount?: string;
}
