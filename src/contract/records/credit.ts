import type { ResponseUrls } from './topUp';
import type { Flag, JsonText, Numeric, TextFlag } from './values';

/** The state of a store's credit. */
export interface StoreCreditDetails {
  id?: number;
  account_id?: number;
  username?: string;
  /** The check of the owner's identity: 1 is done, 0 is not done, and -1 is blocked for good. */
  is_kyc_done?: number;
  max_credit_limit?: string;
  available_credit_limit?: string;
  unpaid_credit_info_balance?: string;
  is_velora_blocked?: number;
  account_category_id?: number;
  allow_cli_inc_request?: string | boolean;
  /** The weekday on which bills are collected, such as "Friday". */
  collection_day?: string;
  billing_week?: string;
  next_collection_date?: string;
  second_next_collection_date?: string;
  created_at?: string;
  updated_at?: string;
}

/** A limit of the store's credit: for all services, for a group of services, or for a single service. */
export interface CreditLimit {
  type: string;
  type_id?: number;
  max_limit?: string;
  available_limit?: string;
  /** The credit that is left for today. Only the overall limit can have this field. */
  daily_available_limit?: string;
  /** The credit that is in use. */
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
  /** One of `LedraCreditTypeIds`. */
  credit_type_id?: number;
  /** Only on installment plans. */
  number_of_installments?: number;
  /** The smallest purchase that this option can pay. */
  min_credit?: Numeric;
  is_default?: number;
  is_enabled?: Flag;
  is_merchant_specific?: number;
  allow_smaller_credit?: number;
  credit_interest_calculated?: boolean;
  status?: number;
  /** True if the first installment is paid on delivery. */
  is_first_payment_on_delivery?: Flag | boolean;
  expected_billing_date?: string;
}

/** The date on which the store would have to pay back a purchase if it used this credit option. */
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

/** A credit limit, with one way to use it. The overall limit has only the fields of `CreditLimit`. */
export type CreditService = Partial<CreditServiceOption> & CreditLimit;

/** A bill. Each amount is a number or the text of a number. */
export interface LedraBillRecord {
  /** `RUNNING_BILL_ID` while the bill has no number. */
  id?: Numeric;
  account_id?: number;
  username?: string;
  status?: string;
  due_date?: string;
  initial_due_date?: string;
  total_loan_amount?: Numeric;
  total_paid_amount?: Numeric;
  principal_amount?: Numeric;
  interest_amount?: Numeric;
  interest_rate?: Numeric;
  is_paid?: Flag | boolean;
  paid_on?: string;
  payment_mode?: unknown;
  cleared_by?: unknown;
  /** One of `LedraCreditTypeIds`. */
  credit_type_id?: number;
  is_ledra_installment_credit_bill?: Flag | boolean | TextFlag;
  /** The installment plan that this bill is part of. */
  ledra_installment_credit_info_id?: Numeric;
  installment_credit_id?: Numeric;
  /** A list of ids, or a text in which the ids are separated by commas. */
  credit_transaction_ids?: readonly Numeric[] | string;
  collection_day?: string;
  late_payment_fee_expiry_date?: string;
  is_defaulted?: Flag | boolean;
  no_of_delivery_attempts?: number;
  no_of_times_extended?: number;
  available_credit_limit?: Numeric;
  max_credit_limit?: Numeric;
  offered_amount?: Numeric;
  credit_model?: string;
  credit_offer_id?: Numeric;
  credit_offer_attribute_id?: Numeric;
  client_order_id?: Numeric;
  e_receipt?: string;
  e_receipt_ref_no?: string;
  created_at?: string;
  updated_at?: string;

  /** A unique id that the app adds, because the current bills of all credit lines have the same `id`. */
  inAppId?: string;
}

/** A purchase with store credit, or a payment with which the store paid credit back. */
export interface CreditTransactionRecord {
  id: number;
  account_id: number;
  client_order_id?: string;
  credit_service_id: number;
  principal_amount?: string;
  interest_amount?: string;
  /** The amount that the store has paid back. */
  credit?: string;
  /** The amount of credit that the store has used. */
  debit?: string;
  action_type?: string;
  transaction_date: string;
  is_confirmed: Flag;
  confirmed_date?: string;
  status?: string;
  /** A text that describes the purchase. */
  remarks?: string;
  /** The id of the bill. */
  credit_info_id: number;
  is_reverted: Flag;
  is_split_transaction: Flag;
  is_excess_limit: Flag;
  merchant_id?: string;
  parent_transaction_id?: Numeric;
  credit_service_option_id?: number;
  billing_waiting_period: number;
  credit_info_late_payment_fee_id?: Numeric;
  created_at: string;
  updated_at: string;
  username: string;
  is_rollbacked: Flag;
}

/** The part of a bill that belongs to one service. */
export interface BillSummaryLine {
  service_name: string;
  service_display_name: string;
  total_principal: Numeric;
  total_interest: Numeric;
}

export interface BillSummary {
  credits_summary?: readonly BillSummaryLine[];
  payments_summary?: readonly { paid_on: string; amount: Numeric }[];
}

/** A purchase that is paid in installments, with the bill of each installment. */
export interface InstallmentBillSummary {
  ledra_installment_summary?: {
    initial_principal_amount?: Numeric;
    initial_interest_amount?: Numeric;
    initial_interest_percentage?: Numeric;
    initial_due_amount?: Numeric;
    remarks?: string;
  };
  credit_info_summary?: readonly LedraBillRecord[];
}

/** The answer to the payment of a bill. If the owner pays through a bank, the answer has the URL of the bank's page. */
export interface BillPayment {
  status?: string;
  amount?: Numeric;
  total_paid_amount?: Numeric;
  success?: readonly { total_paid_amount?: Numeric; status?: string }[];
  payment_service_resp?: { payment_payload?: ResponseUrls };
}

/** A kind of problem with a bill that the owner can report. */
export interface IssueTypeRecord {
  id: number;
  /** The text that the owner reads. */
  type: string;
  /** The form that the owner fills in: one of `issueTypes`. */
  app_screentype: string;
  can_report_by?: number;
  is_auto_ticket?: Flag;
  is_task_generation_blocked?: Flag;
  reason_counted?: number;
  is_late_fee_eligible?: Flag;
  is_deleted?: Flag;
  created_at: string;
  updated_at: string;
}

export interface IssueReport {
  /** The JSON text of a list of keys with their values. Empty if the form has no fields. */
  details: JsonText | Readonly<Record<string, never>>;
  credit_info_id: Numeric;
  issue_type_id: number;
  client_reference_id: string;
}

/** The limit of a credit line. The store may ask for a higher one. */
export interface CreditLineLimit {
  credit_limit_id: number;
  type: string;
  type_id: number;
  max_limit: Numeric;
  /** The name of the credit line. The app adds it. */
  label?: string;
}

/** The answer to a request for a higher limit. If the store asks too early, the service's error has the same fields. */
export interface LimitRequest {
  reference_id?: string;
  type?: string;
  type_id?: number;
  /** The first day on which the store may ask again, as "2027-01-05". */
  next_allowed_date?: string;
}

/** All credit data that the app loads when it starts. */
export interface UnifiedCreditDetails {
  store_info?: StoreCreditDetails;
  cso_info?: readonly CreditServiceOption[];
  credit_limits_info?: readonly CreditLimit[];
}

/** The service's settings for cash loans. */
export interface CashLoanConfiguration {
  is_enabled?: boolean;
  /** True if the store has never taken a cash loan. */
  is_new_user?: boolean;
  credit_service_key?: string;
  min_amount?: Numeric;
  max_amount?: Numeric;
  payment_options?: readonly { name?: string; mode?: string; type?: string }[];
  /** The companies that can pay out the loan. */
  providers?: readonly {
    name?: string;
    provider_key?: string;
    is_enabled?: boolean;
    is_enabled_for_config?: boolean;
  }[];
  /** About the partner that pays out the loan. */
  misc?: JsonText | CashLoanPartner;
}

export interface CashLoanPartner {
  feat_img?: string;
  feat_comment?: string;
}
