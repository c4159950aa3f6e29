/** A regular customer of the store. */
export interface SukiRecord {
  id: string;
  /** On the device "0" and the national digits; the server writes "+63" in place of the 0. */
  phone_number: string;
  first_name: string;
  last_name: string;
  created_at: string;
  updated_at: string;
  suki_id: string;
  /** Text that contains the key of each service this customer is kept for. */
  active_services: string;
  /** The server's form of the number, on customers added by hand. */
  mobile_number?: string;
}

/** An entry of the store's credit book: what a customer took, or paid. */
export interface SukiTransaction {
  documentId: string;
  account_id: number;
  /** As the customer's record has it. */
  phone_number: string;
  /** Pesos that the customer owes more; 0 in a payment. */
  debit: number;
  /** Pesos that the customer paid; 0 in a credit. */
  credit: number;
  /** Universal time, as "2027-01-05 08:30:00". */
  created_at: string;
  updated_at?: string;
  /** As "2027-01-05": when it is to be paid, or was. */
  due_date: string;
  remarks: string;
  /** What the customer owed right after it. */
  outstandingDue: number;
}

/** A customer with the entries of the credit book. */
export interface SukiCreditContact extends SukiRecord {
  transactions: readonly SukiTransaction[];
  totalDebit: number;
  totalCredit: number;
}
