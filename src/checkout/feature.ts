import type { Feature } from '@/core/feature';
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import { paymentDetailsStack, signedInRoutes } from './routes';
import { checkoutSlice } from './state/checkoutSlice';
import { paymentDetailsSlice } from './state/paymentDetailsSlice';

const readsStackParams = ['PaymentDetails', 'PaymentSuccess', 'PaymentError', 'PaymentProcessing'];

/** Looks up unfinished payments at the start. The code for this loads only if there are any. */
const settleOrder = async () => {
  if (unsettledPayments('order').length) {
    const { settleOrders } = await import('./requests/orderPayments');
    await settleOrders();
  }
  if (unsettledPayments('cardCheck').length) {
    const { settleCardChecks } = await import('./requests/cardChecks');
    await settleCardChecks();
  }
  if (['scanToPay', 'supplier', 'cashLoan'].some((kind) => unsettledPayments(kind).length)) {
    const { settleSupplierPayments } = await import('./requests/supplierPayments');
    await settleSupplierPayments();
  }
};

export const checkout: Feature = {
  screens: {
    ConnectionIssueScreen: () => import('./screens/ConnectionIssueScreen'),
    OrderConfirm: () => import('./screens/OrderConfirm'),
    OrderDelivery: () => import('./screens/OrderDelivery'),
    OrderPayment: () => import('./screens/OrderPayment'),
    OrderStatus: () => import('./screens/OrderStatus'),
    OrderSuccess: () => import('./screens/OrderSuccess'),
    OrderSelectedPayment: () => import('./screens/OrderSelectedPayment'),
    CreditCardPayment: () => import('./screens/CreditCardPayment'),
    PaymentDetails: () => import('./screens/PaymentDetails'),
    LedraInstallmentSummary: () => import('./credit/screens/LedraInstallmentSummary'),
  },
  nextScreens: {
    // Load the next screens early. An owner who knows what to order opens them all within seconds.
    OrderConfirm: ['OrderDelivery', 'PaymentDetails', 'OrderSelectedPayment', 'OrderPayment', 'ConnectionIssueScreen'],
    OrderDelivery: ['PaymentDetails'],
    LedraInstallmentSummary: ['OrderSuccess', 'ConnectionIssueScreen', 'OrderStatus'],
    // Load the screens with results early, because they must open even without a connection.
    PaymentDetails: ['OrderSelectedPayment', 'OrderPayment', 'ProcessingScreen', 'TransactionStatusScreen'],
    OrderPayment: [
      'OrderSuccess',
      'ConnectionIssueScreen',
      'OrderStatus',
      'PaymentSuccess',
      'PaymentProcessing',
      'PaymentError',
    ],
  },
  state: [{ slice: paymentDetailsSlice }, { slice: checkoutSlice }],
  stacks: {
    PaymentDetailsStack: {
      routes: paymentDetailsStack,
      handDown: (route, opened) => (readsStackParams.includes(route) ? opened : undefined),
    },
  },
  frame: [
    () =>
      import('./components/heldDates/DeliveryReservationModalListener').then(
        (listener) => listener.DeliveryReservationModalListenerWrapper,
      ),
  ],
  routes: signedInRoutes,
  useStartUp: () => ({ settleOrder }),
};
