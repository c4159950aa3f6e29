import { PaymentOptionTypes } from './orderPaymentConstants';

/** Rows of a payment summary that have a special look. */
export const FIELDS = {
  MOBILE_NUMBER: 'mobile_number',
  TOTAL: 'total',
  AMOUNT_TO_BE_RECEIVED: 'AMOUNT_TO_BE_RECEIVED',
  REBATE_AMOUNT_PROMO: 'REBATE_AMOUNT_PROMO',
} as const;

/** The most pesos that one bank can send to another at once. @public */
export const INSTAPAY_MAX_AMOUNT = 50_000;

/** @public */
export const PAYMENT_TYPE_MAP: Readonly<Record<string, string>> = {
  [PaymentOptionTypes.COD]: '0',
  [PaymentOptionTypes.TOKARA]: '1',
  [PaymentOptionTypes.LEDRA]: '2',
};
