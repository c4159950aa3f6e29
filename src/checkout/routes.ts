import type { OpenParams, StartTime } from '@/core/routes';

export const paymentDetailsStack = {
  PaymentDetails: 'PaymentDetails',
  LedraInstallmentSummary: 'LedraInstallmentSummary',
  OrderPayment: 'OrderPayment',
  OrderSelectedPayment: 'OrderSelectedPayment',
  OrderSuccess: 'OrderSuccess',
  OrderStatus: 'OrderStatus',
  ConnectionIssueScreen: 'ConnectionIssueScreen',
  PaymentSuccess: 'PaymentSuccess',
  PaymentError: 'PaymentError',
  PaymentProcessing: 'PaymentProcessing',
  ProcessingScreen: 'ProcessingScreen',
  TransactionStatusScreen: 'TransactionStatusScreen',
  ReceiptViewScreen: 'ReceiptViewScreen',
} as const;

export const signedInRoutes = {
  PaymentDetailsStack: 'PaymentDetailsStack',
  CreditCardPayment: 'CreditCardPayment',
} as const;
type CheckoutRoutes = typeof signedInRoutes;

interface PaymentDetailsParams {
  fromQuickLoad?: boolean;
  quickAccessState?: unknown;
  ttiTimeStart?: StartTime;
  onBoarded?: boolean;
}

declare module '@/core/routes' {
  interface Stacks {
    PaymentDetailsStack: typeof paymentDetailsStack;
  }
  interface StackParams {
    PaymentDetailsStack: PaymentDetailsParams;
  }
  interface SignedInRoutes extends CheckoutRoutes {}
  interface Screens {
    PaymentDetails: PaymentDetailsParams;
    OrderConfirm: OpenParams;
    OrderDelivery: { fromPaymentSummary?: boolean };
    OrderSelectedPayment: OpenParams;
    OrderPayment: OpenParams;
    OrderSuccess: OpenParams;
    OrderStatus: OpenParams;
    ConnectionIssueScreen: OpenParams;
    CreditCardPayment: { from?: string };
  }
}
