const toPayment = ['OrderConfirm', 'confirm-order-btn', 'delivery-date-1', 'confirm-delivery-date-btn'];
const toLastLook = [...toPayment, 'payment-option-1', 'payment-details-pay-btn'];

const toOrder = ['Orders', 'order-100010'];

const toBill = ['EServicesHome', 'Bills', 'Tubig Central'];
const toRemittance = ['EServicesHome', 'Vuri Rovori', 'remittance-send', 'Padala Agad'];
const toWholeRemittance = [...toRemittance.slice(0, -1), 'Sulong Remittance Center'];
const toSignature = [...toWholeRemittance, 'remittance-group-signature'];

/**
 * The way to each screen that has no URL of its own. First comes the screen to start from, and then the buttons to
 * press, by id or text. "field=words" types words into a field. The cart is filled before the first step.
 */
export const ways: Readonly<Record<string, readonly string[]>> = {
  DeliveryDates: toPayment.slice(0, 2),
  PaymentDetails: toPayment,
  OrderSelectedPayment: [...toPayment, 'payment-option-3', 'payment-details-pay-btn'],
  InstallmentDates: [...toPayment, 'payment-option-5', 'payment-details-pay-btn'],
  LedraInstallmentSummary: [...toPayment, 'payment-option-5', 'payment-details-pay-btn', 'use-installment-btn'],
  CreditCardPayment: [...toPayment, 'payment-option-7', 'payment-details-pay-btn'],
  AccountOrderDetails: toOrder,
  OrderFeedback: [...toOrder, 'order-details-rate-my-order-btn'],
  PreviouslyOrderedItems: [...toOrder, 'order-details-order-again-btn'],
  BillsPayment: toBill,
  BillsSendReceipt: [...toBill, 'bill-text-account-number=204011', 'bill-number-halaga=100', 'bill-continue-btn'],
  EWalletTopUpScreen: ['EServicesHome', 'E-Wallet', 'Kaban'],
  DetailsGrouping: toRemittance,
  ReceiveCodeScreen: ['EServicesHome', 'Vuri Rovori', 'remittance-receive', 'Padala Agad'],
  PartnerFormFields: [...toRemittance, 'remittance-group-sender'],
  SubDetailsGrouping: toSignature,
  RemittanceSignatureScreen: [...toSignature, 'remittance-part-signature'],
  UserIDScreen: [...toWholeRemittance, 'remittance-group-user_id', 'remittance-part-user_id'],
  OrderPayment: toLastLook,
  OrderSuccess: [...toLastLook, 'order-payment-confirm-btn'],
};
