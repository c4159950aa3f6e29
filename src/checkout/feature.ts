import type { Feature } from '@/core/feature';
import { paymentDetailsStack, signedInRoutes } from './routes';
import { checkoutSlice } from './state/checkoutSlice';
import { clusterDeliveryInfoSlice } from './state/clusterDeliveryInfoSlice';
import { paymentDetailsSlice } from './state/paymentDetailsSlice';

const readsStackParams = ['PaymentDetails', 'PaymentSuccess', 'PaymentError', 'PaymentProcessing'];

export const checkout: Feature = {
  state: [{ slice: paymentDetailsSlice }, { slice: clusterDeliveryInfoSlice }, { slice: checkoutSlice }],
  stacks: {
    PaymentDetailsStack: {
      routes: paymentDetailsStack,
      handDown: (route, opened) => (readsStackParams.includes(route) ? opened : undefined),
    },
  },
  routes: signedInRoutes,
};
