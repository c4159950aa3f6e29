import type { JsonText, Numeric } from './values';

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
  /** The service doesn't have it, but it may still arrive. Tried once more, it is still the same one. */
  isMissing?: boolean;
  /** The owner had asked for it before, and nothing was sent now. */
  isEarlier?: boolean;
  /** Who reads that and asks anew gets another one. */
  isRepeatable?: boolean;
  /** It was sent besides one just like it. */
  isAnother?: boolean;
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
