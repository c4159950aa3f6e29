const toPayment = ['OrderConfirm', 'confirm-order-btn', 'delivery-date-1', 'confirm-delivery-date-btn'];
const toLastLook = [...toPayment, 'payment-option-1', 'payment-details-pay-btn'];

/**
 * How owners come to what has no address of its own, with goods in their cart: the screen where they begin, and what
 * they press there. The last press opens it.
 */
export const ways: Readonly<Record<string, readonly string[]>> = {
  DeliveryDates: toPayment.slice(0, 2),
  PaymentDetails: toPayment,
  OrderSelectedPayment: [...toPayment, 'payment-option-3', 'payment-details-pay-btn'],
  CreditCardPayment: [...toPayment, 'payment-option-7', 'payment-details-pay-btn'],
  OrderPayment: toLastLook,
  OrderSuccess: [...toLastLook, 'order-payment-confirm-btn'],
};
