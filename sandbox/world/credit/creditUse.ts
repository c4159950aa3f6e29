export interface Purchase {
  /**
   * `key` says what is bought, such as "fmcg". `option` is the id of the way to pay it back. Both are in
   * `creditOptions`.
   */
  key: string;
  option: string;
  /** The price without the fee. */
  amount: number;
  /** The sum from which the fee is calculated. By default it is `amount`. */
  principal?: number;
  reference: string;
  /** What the owner reads in the list of purchases. */
  name: string;
  /** The day of payment is counted from this time, for example the delivery. By default it is the time of purchase. */
  confirmedAt?: number;
}

/** The part of a purchase that is due on one day. Only an instalment plan has several. */
export interface CreditPart {
  id: string;
  /** The sum to pay back, with the fee. */
  amount: number;
  fee: number;
  dueAt: number;
  /** From this moment on, the part is on the bill with the number `bill`. Before that, its bill has no number. */
  billedAt: number;
  bill: number;
  /** The reference of the payment that has paid this part. */
  paidBy?: string;
  paidAt?: number;
  /** The last bank payment that was begun for this part. */
  bankPayment?: string;
}

/** A purchase that a store has paid with credit. */
export interface CreditUse extends Omit<Purchase, 'confirmedAt' | 'principal'> {
  id: string;
  at: number;
  fee: number;
  parts: CreditPart[];
}
