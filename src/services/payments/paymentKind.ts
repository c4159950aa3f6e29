import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import type { UnsettledPayment } from './unsettledPayments';
import type { Terms } from './useTerms';

/** "notKnown" means that the payment may or may not have been made. */
export type Standing = 'paid' | 'notPaid' | 'notKnown';

/** The service's own reason for a refusal: the body of a REST answer, or the first GraphQL error. */
export interface Refusal {
  readonly code?: string | number;
  readonly message?: string;
  readonly data?: unknown;
  /** Only in a REST answer. */
  readonly error?: unknown;
}

/** Describes all payments of one kind, such as loads or orders, and how to read the answers of their service. */
export interface PaymentKind<Answer, Details = undefined> {
  /** Unsettled payments are stored under this name, so never change it after a release. */
  name: string;
  /** `transactionType` and `service` tell the security service what is paid, when it asks the owner for a proof. */
  transactionType?: string;
  service?: string;
  /**
   * The state of a payment, according to the answer. A payment that is still being made is "notKnown". Return nothing
   * if the answer has no state, or one that the feature doesn't know. The app then asks the service for the payment.
   */
  standing: (answer: Answer) => Standing | undefined;
  /**
   * True if this refusal certainly means that nothing was paid. After any other failure, the payment may have been
   * made.
   */
  isRefusal: (refusal: Refusal) => boolean;
  /**
   * Asks the service for a payment by its reference. Returns nothing if the service doesn't have the payment. Set null
   * if the requests move no money by themselves, such as those for a top-up. The phone doesn't store their references.
   */
  lookUp: ((payment: UnsettledPayment<Details>) => Promise<Answer | undefined>) | null;
  /**
   * True if a new payment replaces an earlier one that was never completed, such as an order whose card wasn't
   * approved. The service then has to cancel the earlier one.
   */
  isReplaceable?: (answer: Answer) => boolean;
  /** Tells the owner how an earlier payment has ended. Any screen can be open at that moment. */
  onSettled: (outcome: PaymentOutcome<Answer, Details>) => void;
}

export interface PaymentOutcome<Answer, Details> {
  standing: Standing;
  payment: UnsettledPayment<Details>;
  answer?: Answer;
  /** The owner had asked for this payment before, so nothing new was sent. */
  isEarlier: boolean;
  /**
   * The service has the earlier payment, and a second one is allowed. If the owner reads this and pays again, another
   * payment is sent.
   */
  isRepeatable?: boolean;
  /**
   * The owner has paid a second time before the app could tell the result of the first payment. Both payments were
   * sent.
   */
  isAnother?: boolean;
  /** Tells the owner why the payment isn't paid, or why its result isn't known. */
  text: string;
  /**
   * Why the payment isn't paid. "rejected" means that the payment failed the risk check, or that the owner didn't prove
   * who they are.
   */
  reason?: 'refused' | 'rejected' | 'failed' | 'notSent';
  refusal?: Refusal;
  /**
   * The owner has just proved the payment. The service may already answer "paid" while it is still processing the
   * payment.
   */
  isProved?: boolean;
  /** The service has no such payment, but an earlier try may still arrive. The next try uses the same reference. */
  isMissing?: boolean;
}

export interface PaymentCallbacks<Answer, Details> {
  onPaid: (outcome: PaymentOutcome<Answer, Details>) => unknown;
  onNotPaid: (outcome: PaymentOutcome<Answer, Details>) => unknown;
  /** The payment may have been made. The app looks it up at the next start, and before the next payment of its kind. */
  onNotKnown: (outcome: PaymentOutcome<Answer, Details>) => unknown;
}

type RestPayment = Pick<APIRequest, 'baseURL' | 'path' | 'isUrlEncoded' | 'contentType' | 'additionalHeaders'> & {
  data: unknown;
};

interface GraphQLPayment {
  query: string;
  variables: object;
  /** The operation's name in reports. */
  location: string;
}

export type PaymentRequest = RestPayment | GraphQLPayment;

export type Purchase<Details> = {
  /** Comes from the page where the owner agreed to the sum. It proves that the page had loaded all parts of the sum. */
  terms: Terms;
  /**
   * Identifies the customer and the goods, in any words. Payments for two customers are different payments. If the
   * owner would think that the same payment was made twice, both must have the same `payee`, even if fees and promos
   * have changed. For a load, use its number and product. For orders, it is always the same, because there is only one
   * at a time.
   */
  payee: string;
  /**
   * Earlier values of `payee`, for example from older versions of the app. Payments with these values may still be
   * running.
   */
  formerPayees?: readonly string[];
  /** For something that can be paid only once, such as a bill. A second press never means another payment. */
  isSingle?: boolean;
  amount: number;
  /**
   * The purchase's own reference, if it already has one. If an earlier try may still reach the service, the app uses
   * the reference of that try instead.
   */
  reference?: string;
  /** The form whose draft is removed after this payment. Drafts of other open forms stay. */
  form?: string;
  /**
   * Makes the request, and puts the reference where the service expects it. It may return a promise, because a form
   * with pictures takes a moment.
   */
  request: (reference: string) => PaymentRequest | Promise<PaymentRequest>;
  /** Data that the feature needs to recognise the payment, or to finish it later, such as the entries of an order. */
} & (undefined extends Details ? { details?: Details } : { details: Details });
