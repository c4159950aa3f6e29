import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import type { UnsettledPayment } from './unsettledPayments';
import type { Terms } from './useTerms';

/** What isn't known is neither paid nor refused. */
export type Standing = 'paid' | 'notPaid' | 'notKnown';

/** The service's own record of why it says no: the body of a REST answer, or the first GraphQL error. */
export interface Refusal {
  readonly code?: string | number;
  readonly message?: string;
  readonly data?: unknown;
  /** Of a REST answer. */
  readonly error?: unknown;
}

/** All payments of one kind, as loads or orders: what their service means by its answers. */
export interface PaymentKind<Answer, Details = undefined> {
  /** Under this name unsettled payments are stored: it never changes once it is out. */
  name: string;
  /** For the service that lets owners prove a payment. */
  transactionType?: string;
  service?: string;
  /**
   * What an answer says: a payment that is still being made is not known. Nothing for an answer that doesn't speak of the
   * payment, or by a status of which the feature knows nothing: the payment is looked up.
   */
  standing: (answer: Answer) => Standing | undefined;
  /** Whether this is known to mean that nothing was paid. All other failures leave the payment in doubt. */
  isRefusal: (refusal: Refusal) => boolean;
  /**
   * Asks the service for a payment by its reference; gives nothing when it has none. Null for requests that move nothing
   * by themselves, as a top-up: their reference ends with their screen, and isn't stored.
   */
  lookUp: ((payment: UnsettledPayment<Details>) => Promise<Answer | undefined>) | null;
  /**
   * Whether asking anew gives up an earlier payment that is still open, as an order whose card was never approved. The
   * service has to cancel it then.
   */
  isReplaceable?: (answer: Answer) => boolean;
  /** Tells the owner, wherever he is, how a payment of an earlier time has ended. */
  onSettled: (outcome: PaymentOutcome<Answer, Details>) => void;
}

export interface PaymentOutcome<Answer, Details> {
  standing: Standing;
  payment: UnsettledPayment<Details>;
  /** The service's answer. */
  answer?: Answer;
  /** The owner had asked for this payment before: now nothing was sent. */
  isEarlier: boolean;
  /** That one is known to the service, and not the only one there can be: who reads this and asks anew gets another. */
  isRepeatable?: boolean;
  /** It was sent beside one just like it whose end hadn't been told yet: the owner has asked for another one. */
  isAnother?: boolean;
  /** Why it isn't paid or known, in words for the owner. */
  text: string;
  /** Why it isn't paid. One that was rejected failed the risk check, or its owner didn't prove it. */
  reason?: 'refused' | 'rejected' | 'failed' | 'notSent';
  refusal?: Refusal;
  /** Its owner has just proved it: the service may still be at work on it, also on what it says is paid. */
  isProved?: boolean;
  /** The service has no such payment, but an earlier try may still arrive. Asked again, it goes by the same reference. */
  isMissing?: boolean;
}

export interface PaymentCallbacks<Answer, Details> {
  onPaid: (outcome: PaymentOutcome<Answer, Details>) => unknown;
  onNotPaid: (outcome: PaymentOutcome<Answer, Details>) => unknown;
  /** It may have been made. It is looked up at the next start, and before the next payment of its kind. */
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
  /** Of the page on which it was agreed to: the sum that stood there is the one that holds. */
  terms: Terms;
  /**
   * Whom it is for, and what, in any words: two customers in a row are two payments. What an owner would take for the
   * same payment made twice has the same, whatever fees and promos have become: for a load its number and product; for an
   * order nothing, since there is one at a time.
   */
  payee: string;
  /** What it was called before, as by earlier versions of the app: those payments may still be under way. */
  formerPayees?: readonly string[];
  /** It can be made only once, as a bill: nobody means another one. */
  isSingle?: boolean;
  amount: number;
  /** The purchase's own, where it has one already. An earlier try that may have been made is repeated under its own. */
  reference?: string;
  /** The draft that was typed for it, which ends with it. Others lie half typed below. */
  form?: string;
  /** Puts the reference where the service looks for it. A form with pictures takes a moment. */
  request: (reference: string) => PaymentRequest | Promise<PaymentRequest>;
  /** What the feature needs to know the payment again, or to finish it later, as the entries of an order. */
} & (undefined extends Details ? { details?: Details } : { details: Details });
