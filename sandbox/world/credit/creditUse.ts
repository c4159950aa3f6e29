export interface Purchase {
  /** Key and option as the purchase names them: they tell the line. */
  key: string;
  option: string;
  /** Without the fee. */
  amount: number;
  /** What the fee is taken of, where that isn't the amount. */
  principal?: number;
  reference: string;
  /** What was bought. */
  name: string;
  /** From when on it is to be paid back, if not from now: the day of a delivery. */
  confirmedAt?: number;
}

/** What has to be paid back on one day. */
export interface CreditPart {
  id: string;
  /** The fee inside. */
  amount: number;
  fee: number;
  dueAt: number;
  /** From then on it stands on the bill of this number, before that on the running one. */
  billedAt: number;
  bill: number;
  /** The payment that has settled it. */
  paidBy?: string;
  paidAt?: number;
  /** The bank's page on which it was to be paid last. */
  bankPayment?: string;
}

/** Something that was paid with store credit: one part, or those of a plan. */
export interface CreditUse extends Omit<Purchase, 'confirmedAt' | 'principal'> {
  id: string;
  at: number;
  fee: number;
  parts: CreditPart[];
}
