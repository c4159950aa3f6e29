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
  /**
   * What is paid. The security service needs `transactionType` and `service` when it asks the owner to verify the
   * payment.
   */
  transactionType?: string;
  service?: string;
  /**
   * Reads the state of a payment from the answer. A payment that is still being made is "notKnown". Return nothing if
   * the answer doesn't contain the state. The app then asks the service for the payment.
   */
  standing: (answer: Answer) => Standing | undefined;
  /** True if this error surely means that nothing was paid, as the code `NOT_PAID` always does. */
  isRefusal?: (refusal: Refusal) => boolean;
  /**
   * True if the payment may still be made after this error. After any other error, the payment counts as refused as soon
   * as the service says that it doesn't have it.
   */
  isFault?: (refusal: Refusal) => boolean;
  /**
   * Asks the service for a payment by its reference. Returns nothing if the service says that it doesn't have the
   * payment. Set null if the request itself moves no money, such as the request for a top-up.
   */
  lookUp: ((payment: UnsettledPayment<Details>) => Promise<Answer | undefined>) | null;
  /**
   * Reads the service's own id of a payment, if `lookUp` needs it. If the answer with this id was lost, the service may
   * have made a payment that it doesn't find.
   */
  serviceIdOf?: (answer: Answer) => string | undefined;
  /**
   * True if a new payment replaces an earlier one that isn't completed, such as an order whose card isn't approved. The
   * owner is asked first. The service then has to cancel the earlier payment.
   */
  isReplaceable?: (answer: Answer) => boolean;
  /**
   * True if the service may answer "paid" before it has finished a payment that the owner had to verify. Such a payment
   * counts as "notKnown" until the app looks it up again.
   */
  isPaidEarly?: boolean;
  /**
   * True if the owner completes this payment on the page of a bank. The app then doesn't ask by itself how it ends,
   * because that page does.
   */
  isAtBank?: (payment: UnsettledPayment<Details>) => boolean;
  /**
   * If a payment is sent twice, the service may answer with the first one, which can be for other goods or another sum.
   * This function then removes from the result what describes only the second one.
   */
  asAnswered?: (outcome: PaymentOutcome<Answer, Details>) => PaymentOutcome<Answer, Details>;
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
   * True if an earlier attempt had the same reference. The service may then have answered with that attempt, which can be
   * for other goods or another sum.
   */
  isRepeated?: boolean;
  /** Explains to the owner why the payment isn't paid, or why its result isn't known. */
  text: string;
  /**
   * Why the payment isn't paid. "rejected" means one of two things: the payment failed the risk check, or the owner
   * didn't verify it.
   */
  reason?: 'refused' | 'rejected' | 'failed' | 'notSent';
  refusal?: Refusal;
  /**
   * True if the owner has just verified the payment. The service may then answer "paid" before it has finished the
   * payment.
   */
  isProved?: boolean;
  /**
   * The service has no such payment, but an earlier attempt may still arrive. The next attempt uses the same reference.
   */
  isMissing?: boolean;
}

export interface PaymentCallbacks<Answer, Details> {
  onPaid: (outcome: PaymentOutcome<Answer, Details>) => unknown;
  onNotPaid: (outcome: PaymentOutcome<Answer, Details>) => unknown;
  /**
   * The payment may have been made. The app asks again by itself. If the screen that you open here is still in front when
   * the end is known, `onPaid` or `onNotPaid` runs, too.
   */
  onNotKnown: (outcome: PaymentOutcome<Answer, Details>) => unknown;
  /** The owner has paid the same thing before. Nothing was sent, because the owner didn't want to pay once more. */
  onDeclined?: () => unknown;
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
  /** Comes from the page where the owner agreed to the sum. */
  terms: Terms;
  /**
   * Identifies what is paid, and for whom. If the owner tries the same payment again, `payee` must be the same text,
   * even if fees have changed. For a load, use the phone number and the product. For orders, use one fixed text,
   * because only one order can be paid at a time.
   */
  payee: string;
  /**
   * Earlier values of `payee`, for example from older versions of the app. Payments with these values may still be in
   * progress.
   */
  formerPayees?: readonly string[];
  /** What is ordered, as a text that doesn't change with fees. Only for orders, because their `payee` doesn't say it. */
  goods?: string;
  /**
   * Set it for something that can be paid only once, such as a payout. With "oncePaid", the owner can still make another
   * payment while the first one isn't finished.
   */
  isSingle?: boolean | 'oncePaid';
  /**
   * Asks for the sum again after the owner has agreed to pay once more, because the question may have stayed open for
   * long. Returns false if the sum has changed. Nothing is paid then.
   */
  isSumCurrent?: () => Promise<boolean>;
  amount: number;
  /**
   * The purchase's own reference, if it already has one. If an earlier attempt may still reach the service, the app
   * uses that attempt's reference instead.
   */
  reference?: string;
  /** The form whose draft is removed after this payment. Drafts of other open forms stay. */
  form?: string;
  /**
   * Returns the request that the app will send, with this reference in it. It may return a promise, because a form with
   * pictures takes a moment to prepare.
   */
  request: (reference: string) => PaymentRequest | Promise<PaymentRequest>;
  /** `details` is data for recognising or finishing the payment later, such as the entries of an order. */
} & (undefined extends Details ? { details?: Details } : { details: Details });
