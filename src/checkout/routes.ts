import type { CartData, CartProductEntry, MerchantOrderPayload } from '@/contract/records/cart';
import type { DeliveryDate, PlacedOrder } from '@/contract/records/order';
import type { CreditCardInfo } from '@/contract/records/payment';
import type { VoucherRecord } from '@/contract/records/voucher';
import type { NoParams, StartTime } from '@/core/routes';
import type { OrderFigures } from '@/goods/rules/cart/orderFigures';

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
  /** True if the service has refused the coupon of the purchase. */
  showLimitationSheet?: boolean;
}

/**
 * The order of one merchant. If the owner pays orders of several merchants together, `orderPayload` has all of them.
 */
export interface OrderContext {
  merchantId?: string;
  merchantName?: string;
  storeMinOrderAmount?: number;
  hasMetMinAmount?: boolean;
  hasExistingOrder?: boolean;
  /** The deal that the owner chose: its id, '-1' for no deal, or '' if nothing is chosen yet. */
  selectedTOCId?: string;
  orderPayload?: readonly MerchantOrderPayload[];
}

/** A promotion of an order, checked again before the order was placed. */
export interface RevaluedPromo {
  promotion_id: string;
  voucher_code?: string;
  rule_type?: string;
  valid: boolean;
}

/** The amounts with which a placed order was paid, in pesos. */
export interface PaymentConfiguration {
  /** Without the delivery fee. */
  amount: number;
  /** In pesos, or a text if the delivery is free. */
  finalShippingFee: number | string;
  useTokara: number;
  useCredits: number;
  promoRebate: number;
  creditCardInfo: CreditCardInfo | null;
  totalDiscountFromPromo?: number;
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
      /** True if the payment step has sent the owner back to choose another date. */
      fromPaymentSummary?: boolean;
    };
    OrderSelectedPayment: NoParams;
    LedraInstallmentSummary: NoParams;
    OrderPayment: NoParams;
    OrderSuccess: {
      /** The payment's reference. */
      reference?: string;
      merchantId?: string;
      isZentaro?: boolean;
      orderData?: PlacedOrder;
      /** The promotions that the order has used. */
      vouchers?: readonly VoucherRecord[];
      productsInOrder?: readonly CartProductEntry[];
      productKeys?: readonly string[];
      selectedDeliveryDate?: string;
      selectedDeliveryDatePosition?: number;
      priorityFee?: number;
      paymentConfiguration?: PaymentConfiguration;
      /** The sums of one merchant's order. */
      figures?: OrderFigures;
      selectedTOCId?: string;
      cartData?: CartData;
      promosRevaluation?: { updatedPromos?: readonly RevaluedPromo[] };
      ttiTimeStart?: StartTime;
      /** Orders of several merchants that were placed together. */
      orderPayload?: readonly MerchantOrderPayload[];
      response?: PlacedOrder;
    };
    OrderStatus: {
      reference?: string;
      showSuccess?: boolean;
      error?: string;
      errorTitle?: string;
      errorType?: string;
      orderPayload?: readonly MerchantOrderPayload[];
      /** Set together with the next one. */
      orderId?: string;
      /**
       * Set if the bank hasn't decided about the card yet. Opens the next screen once it has. The returned function ends
       * the wait.
       */
      waitForBank?: () => () => void;
    };
    ConnectionIssueScreen: {
      connectionIssuePlaceOrderAgain?: () => void;
      /** True if the order may have been placed already. The app then looks it up before it sends the order again. */
      isNotKnown?: boolean;
      /** The reason why the order wasn't sent, or the service's answer if it was refused and may still have been placed. */
      reason?: string;
      /** The reference of the order that may have been placed. */
      reference?: string;
    };
    CreditCardPayment: { from?: string };
  }
}
