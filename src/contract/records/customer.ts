/** A regular customer of the store. */
export interface SukiRecord {
  id: string;
  /** On the phone, it begins with "0". The server sends "+63" instead of the 0. */
  phone_number: string;
  first_name: string;
  last_name: string;
  created_at: string;
  updated_at: string;
  suki_id: string;
  /** Text that contains the key of each service this customer is kept for. */
  active_services: string;
  /** The phone number as the server sends it. Only customers whom the owner added by hand have it. */
  mobile_number?: string;
}

/** An entry of the store's credit book: what a customer took, or paid. */
export interface SukiTransaction {
  documentId: string;
  account_id: number;
  /** In the same form as in the customer's record. */
  phone_number: string;
  /** Pesos that the customer owes more; 0 in a payment. */
  debit: number;
  /** Pesos that the customer paid; 0 in a credit. */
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

/** A customer with the entries of the credit book. */
export interface SukiCreditContact extends SukiRecord {
  transactions: readonly SukiTransaction[];
  totalDebit: number;
  totalCredit: number;
}
