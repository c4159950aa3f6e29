import { createTexts } from '@/core/texts';

/** Texts of the card that shows a supplier's minimum order and how close the cart is to it. */
export const minimumTexts = createTexts({
  MINIMUM_ORDER_TO_CHECKOUT: ['Minimum order para maka-checkout', 'Minimum order to check out'],
  MINIMUM_ORDER_FOR_FREE_DELIVERY: ['Minimum order para sa libreng delivery', 'Minimum order for free delivery'],
  MINIMUM_ORDER_REACHED: ['Naabot mo na ang minimum order', 'Minimum order reached'],
  MINIMUM_ORDER_REACHED_WITH_FREE_DELIVERY: [
    'Naabot mo na ang minimum order, at libre na ang delivery',
    'Minimum order reached, and delivery is free',
  ],
  FREE_DELIVERY_REACHED: ['Libre na ang delivery mo', 'Your delivery is free'],
  EARLIEST_DELIVERY: ['Pinakamaagang delivery', 'Earliest delivery'],
});
