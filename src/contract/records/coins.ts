import type { Flag, JsonText, Numeric } from './values';

/** An entry in the history of coins. */
export interface TokaraLedgerEntry {
  id: Numeric;
  accountId?: Numeric;
  order_id?: Numeric | null;
  loan_id?: Numeric | null;
  telco_transaction_id?: Numeric | null;
  coinsph_payment_request_id?: Numeric | null;
  merchant_order_id?: Numeric | null;
  store_refer_id?: Numeric | null;
  tag_id?: Numeric | null;
  /** Above 0 if coins were spent. */
  debit?: Numeric;
  credit?: Numeric;
  is_blocked?: Flag;
  is_expiring?: Flag;
  is_grant?: Flag;
  expiring_time?: string | null;
  ref_loyality_point_id?: Numeric | null;
  type?: string | null;
  remarks?: string | null;
  added_by?: string | null;
  modified_note?: string | null;
  modified_by?: string | null;
  action_type?: string | null;
  action_id?: Numeric | null;
  additional_info?: JsonText | null;
  added_merchant_id?: Numeric | null;
  logged_in_user_id?: Numeric | null;
  promotion_id?: Numeric | null;
  /** One of `coinGroups`. */
  uiGrouping?: string;
  uiHeader?: string;
  uiDetails?: string;
  is_hidden?: Flag;
  createdAt?: string;
  updated_at?: string;
  /** Set if the owner has reported the entry. */
  ticketId?: string | null;
}

export interface TokaraHistoryPage {
  current_page: number;
  data: readonly TokaraLedgerEntry[];
}
