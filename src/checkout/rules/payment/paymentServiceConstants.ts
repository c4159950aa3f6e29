import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { PAYMENT_SOURCES } from '@/contract/payments';
import { PAYMENT_MODES, PaymentOptionTypes } from './orderPaymentConstants';

/** The kinds of purchases. */
export const serviceTypes = {
  /** An order from a supplier. */
  MERCHANTS: 'merchants',
  /** A payment to a supplier by QR code. */
  QR_PAYMENT: 'qr_payment',
  /** Store credit that the owner gets as cash. */
  CASH_LOAN: 'cash_loan',
  ESERV: 'eserv',
  LEDRA_BILL: 'ledra_bill',
} as const;

export const loadingMessages = {
  MERCHANTS: texts.PLACING_ORDER,
  QR_PAYMENT: texts.PAYING_SUPPLIER,
  ESERV: texts.PAYING_SERVICE,
};

/** The payment service's names for our `PaymentOptionTypes`. */
export const PAYMENT_OPTION_TYPE_TO_SOURCE_NAME: Readonly<Record<string, string>> = {
  [PaymentOptionTypes.CC]: PAYMENT_SOURCES.CARD,
  [PaymentOptionTypes.TOKARA]: PAYMENT_SOURCES.TOKARA,
  [PaymentOptionTypes.LEDRA]: PAYMENT_SOURCES.LEDRA,
};
export const OUTBOUND_PAYMENT_OPTION_TYPE_TO_SOURCE_NAME = PAYMENT_OPTION_TYPE_TO_SOURCE_NAME;

/** The kind of service and the name of the payee, as in "Biller: Meralco". */
export const getPaymentDetailsTexts = ({ title = '', label = '' }: { title?: string; label?: string }) => ({
  merchantLabel: [title, label].filter(Boolean).join(': '),
});

/** The header of the screen where the owner types the amount. */
export const getOrderSelectedPaymentTexts = ({ type, mode }: { type?: string; mode?: string }) => {
  const isCredit = mode === PAYMENT_MODES.LEDRA || mode === PAYMENT_MODES.LEDRA_INSTALLMENTS;
  const header = mode === PAYMENT_MODES.TOKARA ? texts.HOW_MUCH_COINS : texts.HOW_MUCH;
  return {
    header: isCredit && type !== serviceTypes.CASH_LOAN ? texts.HOW_MUCH_CREDIT : header,
    showMerchantDetails: type !== serviceTypes.LEDRA_BILL,
  };
};
