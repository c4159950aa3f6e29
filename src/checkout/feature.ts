import type { Feature } from '@/core/feature';
import { checkoutSlice } from './state/checkoutSlice';
import { clusterDeliveryInfoSlice } from './state/clusterDeliveryInfoSlice';
import { paymentDetailsSlice } from './state/paymentDetailsSlice';

export const checkout: Feature = {
  state: [{ slice: paymentDetailsSlice }, { slice: clusterDeliveryInfoSlice }, { slice: checkoutSlice }],
};
