import type { FieldValue, FormDefinition } from './form';
import type { JsonText, Numeric } from './values';

export interface Biller {
  id: number;
  name: string;
  short_name: string;
  image?: string;
  biller_category_id?: number;
  biller_category_name?: string;
  biller_type?: string;
  /** 1 if the biller is online, 0 if it is offline. */
  status: number;
  is_enabled: number;
  is_blocked: number;
  is_default: number;
  is_deleted?: number;
  /** The store's account with the biller. */
  account_id?: Numeric;
  account_enabled?: number;
  account_blocked: number;
  /** 1 if the service checks a bill before it is paid. */
  pre_paid_validation: number;
  /**
   * The fee that the customer pays on top of the bill, in pesos. With the type "PERCENTAGE", it is a percentage of the
   * bill.
   */
  pass_on_cost?: string;
  pass_on_cost_type?: string;
  rebate_amount?: string;
  rebate_percent?: string;
  tk_rebate?: string;
  tk_rebate_percent?: string;
  form_fields?: FormDefinition | JsonText;
  comms_options?: readonly SentReceipt[];
  /** The key of the form field that identifies the customer at the biller, such as an account number. */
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
  /** 1 if an SMS with the receipt costs nothing. */
  sms_exempt?: number;
  data_type?: string;
  value?: string;

  // Added by the app
  selected?: boolean;
  error?: boolean;
}

/** The email address or number to which a customer's receipt was sent. */
export type SentReceipt = Pick<ReceiptOption, 'comms_type' | 'value' | 'cost'>;

/** A payment for a customer, as an entry in the store's book of customers. */
export interface BookEntry {
  key: string;
  reference_id?: string;
  service?: { merchant_id?: string; name?: string; type?: string };
  fields?: readonly FieldValue[];
  suki?: { id?: string; first_name?: string; last_name?: string; mobile_number?: string } | null;
}
