import { ORDER_PLACE_ERROR_TYPES, PAYMENT_MODES, PaymentOptionTypes } from './orderPaymentConstants';
import { serviceTypes } from './paymentServiceConstants';

const is = (expected: string) => (value?: string) => value === expected;

// What is being paid
export const isMerchantsPayment = is(serviceTypes.MERCHANTS);
export const isQRPayment = is(serviceTypes.QR_PAYMENT);
export const isCashLoanPayment = is(serviceTypes.CASH_LOAN);
export const isEservPayment = is(serviceTypes.ESERV);
export const isLedraBillPayment = is(serviceTypes.LEDRA_BILL);

// What the owner pays with
export const isPaymentUsingCOD = is(PAYMENT_MODES.COD);
export const isPaymentUsingTokara = is(PAYMENT_MODES.TOKARA);
export const isPaymentUsingLedra = is(PAYMENT_MODES.LEDRA);
export const isPaymentUsingLedraInstallments = is(PAYMENT_MODES.LEDRA_INSTALLMENTS);
export const isPaymentUsingCreditCard = is(PAYMENT_MODES.CARD);
export const isPaymentUsingBank = is(PAYMENT_MODES.BANK);

// The type of the way to pay. Both kinds of store credit have the same type.
export const isPaymentTypeUsingLedra = is(PaymentOptionTypes.LEDRA);
export const isCreditCardPayment = is(PaymentOptionTypes.CC);

/** True for the current bill of store credit. New purchases are still added to it, so the app shows no due date. */
export const isCurrentRunningBill = (billId?: number | string) => String(billId) === '-1';

/** True if the card payment failed, so the order wasn't placed. The next attempt then starts with the card. */
export const isOrderStatusErrorForCreditCard = is(ORDER_PLACE_ERROR_TYPES.CREDIT_CARD_PAYMENT_ERROR);
