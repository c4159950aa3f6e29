import type { CartProductEntry } from '@/contract/records/cart';
import type { DeliveryDate } from '@/contract/records/order';
import type { NoParams, StartTime } from '@/core/routes';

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

/** The order of one merchant, or the payloads of several. */
interface OrderContext {
  merchantId?: string;
  merchantName?: string;
  storeMinOrderAmount?: number;
  hasMetMinAmount?: boolean;
  hasExistingOrder?: boolean;
  selectedTOCId?: string;
  orderPayload?: readonly object[];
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
    OrderConfirm: OrderContext;
    OrderDelivery: OrderContext & {
      deliveryFee?: number;
      tocDiscount?: number;
      deliveryDatesData?: readonly DeliveryDate[];
      ttiTimeStart?: StartTime;
      totalAmount?: number;
      /** The payment step sends the owner back to pick another date. */
      fromPaymentSummary?: boolean;
    };
    OrderSelectedPayment: NoParams;
    OrderPayment: NoParams;
    OrderSuccess: {
      merchantId?: string;
      isZentaro?: boolean;
      orderData?: object;
      productsInOrder?: readonly CartProductEntry[];
      productKeys?: readonly string[];
      selectedDeliveryDate?: string;
      selectedDeliveryDatePosition?: string;
      priorityFee?: number;
      paymentConfiguration?: object;
      selectedTOCId?: string;
      cartData?: object;
      promosRevaluation?: object;
      ttiTimeStart?: StartTime;
      /** Orders of several merchants that were placed together. */
      orderPayload?: readonly object[];
      response?: object;
      [parameter: string]: unknown;
    };
    OrderStatus: { showSuccess?: boolean; error?: string; errorTitle?: string; errorType?: string };
    ConnectionIssueScreen: { connectionIssuePlaceOrderAgain?: () => void };
    CreditCardPayment: { from?: string };
  }
}
