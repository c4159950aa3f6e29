export interface Purchase {
  /** Key and option, as the purchase names them. They decide which credit line is used. */
  key: string;
  option: string;
  /** Without the fee. */
  amount: number;
  /** The sum from which the fee is calculated, if it isn't `amount`. */
  principal?: number;
  reference: string;
  /** What was bought. */
  name: string;
  /**
   * The day on which the time to pay it back begins, such as the day of a delivery. Without it, the time begins now.
   */
  confirmedAt?: number;
}

/** The part of a purchase that has to be paid back on one day. */
export interface CreditPart {
  id: string;
  /** With the fee. */
  amount: number;
  fee: number;
  dueAt: number;
  /** From this moment on, the part is on the bill with the number `bill`. Before that, it is on the running bill. */
  billedAt: number;
  bill: number;
  /** The payment that has paid this part. */
  paidBy?: string;
  paidAt?: number;
  /** The last bank payment that was begun for this part. */
  bankPayment?: string;
}

/** A purchase that was paid with store credit. It has one part, or several if it is a plan. */
export interface CreditUse extends Omit<Purchase, 'confirmedAt' | 'principal'> {
  id: string;
  at: number;
  fee: number;
  parts: CreditPart[];
}
