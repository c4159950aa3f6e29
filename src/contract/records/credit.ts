import type { Flag, Numeric } from './values';

/** How a store stands with its credit. */
export interface StoreCreditDetails {
  id?: number;
  account_id?: number;
  username?: string;
  /** 1 done, 0 not done, -1 blocked for good. */
  is_kyc_done?: number;
  max_credit_limit?: string;
  available_credit_limit?: string;
  unpaid_credit_info_balance?: string;
  is_velora_blocked?: number;
  account_category_id?: number;
  allow_cli_inc_request?: string | boolean;
  /** Weekdays on which bills are collected. */
  collection_day?: string;
  billing_week?: string;
  next_collection_date?: string;
  second_next_collection_date?: string;
  created_at?: string;
  updated_at?: string;
}

/** A limit of the store: overall, for a group of services, or for one. */
export interface CreditLimit {
  type: string;
  type_id?: number;
  max_limit?: string;
  available_limit?: string;
  /** What is in use. */
  total_balance?: Numeric;
  is_enabled?: Flag;
}

/** A way to use store credit. */
export interface CreditServiceOption {
  id: number;
  credit_service_key?: string;
  service_group_id?: number;
  interest_type?: string;
  /** A percentage or pesos, as `interest_type` says. */
  credit_interest?: number;
  credit_service_option_id?: number;
  service_name?: string;
  display_name?: string;
  description?: string;
  tag?: string;
  billing_waiting_period?: Numeric;
  billing_period?: Numeric;
  billing_period_txt?: string;
  is_default?: number;
  is_enabled?: Flag;
  is_merchant_specific?: number;
  allow_smaller_credit?: number;
  credit_interest_calculated?: boolean;
  status?: number;
  /** Of a plan: the first part is paid when the order comes. */
  is_first_payment_on_delivery?: Flag | boolean;
  expected_billing_date?: string;
}

/** When an order that is confirmed on a day would have to be paid back, by the way that its credit is used. */
export interface ExpectedBillingDate {
  credit_service_option_id?: number;
  service_name?: string;
  display_name?: string;
  interest_type?: string;
  credit_interest?: number;
  billing_waiting_period?: Numeric;
  expected_billing_date?: string;
  status?: string;
}

/** An option with one of its limits, or the overall limit alone. */
export type CreditService = Partial<CreditServiceOption> & CreditLimit;
