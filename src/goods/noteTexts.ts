import { createTexts } from '@/core/texts';

/** Texts about what a cart still needs and what its delivery costs. An amount stands before or after each text. */
export const noteTexts = createTexts({
  ADD: ['Magdagdag ng', 'Add'],
  FROM_THIS_MERCHANT_TO_CHECKOUT: [' mula sa supplier na ito para maka-checkout', ' from this supplier to check out'],
  GET_FREE_DELIVERY: [' para libre ang delivery', ' to get free delivery'],
  MERCHANT_TO_CHECKOUT: ['para maka-checkout', 'to check out'],
  MERCHANT_FOR_FREE_DELIVERY: ['para libre ang delivery', 'for free delivery'],
  FREE_DELIVERY_CAPITAL: ['Libre na ang delivery', 'Free delivery'],
  REACHED: [', naabot mo na', ' reached'],
  FREE_DELIVERY_WHEN_ADD_MORE: ['Libre ang delivery kung magdadagdag ka ng ', 'Free delivery when you add '],
  MINIMUM_SPEND_OF: ['Kailangan ng minimum na', 'Minimum spend of'],
  LARGE_ORDER_CASHBACK: ['Cashback sa malaking order', 'Cashback on a large order'],
  TO_PROCEED: ['para makapagpatuloy', 'to proceed'],
  INCREASE_ORDER_TO_REACH: ['Dagdagan ang order para maabot ang', 'Increase your order to reach the'],
  ORDER_TO_SELECT_DESIRE_DELIVERY: [
    'na order para makapili ng petsa ng delivery',
    'order to choose your delivery date',
  ],
  ORDER_TO_SELECT_DESIRED_PAYMENT_METHOD: ['na order para makapili ng paraan ng bayad', 'order to choose how to pay'],
});
