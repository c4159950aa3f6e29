/** Ways to pay for an order, by their ids in the order's payload. */
export const PAYMENT_OPTIONS = {
  COD: 1,
  /** Store credit that the owner pays back in one payment or in installments. */
  LEDRA: 2,
  TOKARA: 3,
  /** Store credit that the owner pays back in one payment. */
  REGULAR_LEDRA: 4,
  LEDRA_INSTALLMENTS: 5,
  CREDIT_CARD: 7,
} as const;
export type PaymentOptionId = (typeof PAYMENT_OPTIONS)[keyof typeof PAYMENT_OPTIONS];

/** Ways to pay, by the names that orders and parcels use. */
export const PAYMENT_METHODS = { COD: 'COD', LEDRA: 'ledra', TOKARA: 'tokara', CARD: 'card' } as const;
export type PaymentMethod = (typeof PAYMENT_METHODS)[keyof typeof PAYMENT_METHODS];

/** The payment services' names for the sources of money. Each fee or promotion is for one of these sources. */
export const PAYMENT_SOURCES = { CARD: 'CREDIT_CARD', TOKARA: 'TOKARA', LEDRA: 'LEDRA' } as const;
export type PaymentSource = (typeof PAYMENT_SOURCES)[keyof typeof PAYMENT_SOURCES];

/** A fee of this type is a percentage. Any other type is in pesos. */
export const BANK_PROVIDER_SOURCE_INTEREST_TYPE = { percentage: 'percentage' } as const;

/** True for the type of a percentage. Some services write it in capitals, others don't. */
export const isPercentage = (type?: string) => type?.toLowerCase() === BANK_PROVIDER_SOURCE_INTEREST_TYPE.percentage;

/** Messages between the card page and the app. */
export const CREDIT_CARD_HTML_PAYMENT_ACTIONS = {
  REQUEST_PAYMENT_SESSION_ID: 'REQUEST_PAYMENT_SESSION_ID',
  SUBMIT_PAYMENT_CREDENTIALS: 'SUBMIT_PAYMENT_CREDENTIALS',
  SUBMISSION_SUCCESS: 'SUBMISSION_SUCCESS',
  SUBMISSION_ERROR: 'SUBMISSION_ERROR',
  openInfoModal: 'openInfoModal',
} as const;

/** The card page sends the card's data to this path of the payment service. */
export const cardsPath = 'cards';

export interface CardToCheck {
  payment_session_id: string;
  card_number: string;
  /** As "MM/YY". */
  expiry: string;
  cvv: string;
}

/** The service's answer if it accepts a card. */
export interface AcceptedCard {
  payment_request_id: string;
  /** The page on which the bank asks the owner for a code. */
  bankProviderURL: string;
}

/** With this error code, nothing was ordered and nothing was paid. The error's message says why. */
export const NOT_PAID = 'NOT_PAID';
