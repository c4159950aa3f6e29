import type { Numeric } from './values';

/** A regular customer of the store. */
export interface SukiRecord {
  id: string;
  /** The app stores the number with a "0" at the start. The server sends "+63" in place of the "0". */
  phone_number: string;
  first_name: string;
  last_name: string;
  created_at: string;
  updated_at: string;
  suki_id: string;
  /** Despite its name, this text lists the customer books in which the customer appears, such as "suki_book". */
  active_services: string;
  /** The phone number as the server sends it. Only customers whom the owner added by hand have it. */
  mobile_number?: string;
}

/** An entry of the store's credit book: what a customer took, or paid. */
export interface SukiTransaction {
  documentId: string;
  account_id: Numeric;
  /** The customer's phone number, with a "0" at the start. */
  phone_number: string;
  /** The pesos that this entry adds to the customer's debt. It is 0 if the customer paid. */
  debit: number;
  /** The pesos that the customer paid. It is 0 if the customer took something on credit. */
  credit: number;
  /** UTC, as "2027-01-05 08:30:00". */
  created_at: string;
  updated_at?: string;
  /** The day on which the debt is due, or was paid, as "2027-01-05". */
  due_date: string;
  remarks: string;
  /** The customer's debt right after this entry. */
  outstandingDue: number;
}

/** A customer, with this customer's entries in the store's credit book. */
export interface SukiCreditContact extends SukiRecord {
  transactions: readonly SukiTransaction[];
  totalDebit: number;
  totalCredit: number;
}
