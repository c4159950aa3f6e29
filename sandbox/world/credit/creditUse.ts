export interface Purchase {
  /**
   * What is bought and how it is paid back, as `creditOptions` names it. Together they decide which credit line is
   * used.
   */
  key: string;
  option: string;
  /** The price without the fee. */
  amount: number;
  /** The sum from which the fee is calculated, if it isn't `amount`. */
  principal?: number;
  reference: string;
  /** What the owner reads in the list of purchases. */
  name: string;
  /** The time until payment counts from this day, such as the day of a delivery. By default it is today. */
  confirmedAt?: number;
}

/** The part of a purchase that is due on one day. Only an instalment plan has several. */
export interface CreditPart {
  id: string;
  /** The sum to pay back, with the fee. */
  amount: number;
  fee: number;
  dueAt: number;
  /**
   * Before this moment, the part is on the bill that still grows. After it, the part is on the bill with the number
   * `bill`.
   */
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
