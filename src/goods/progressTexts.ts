import { createTexts } from '@/core/texts';

/** Texts for how close a supplier's cart is to its minimum order and to free delivery. */
export const progressTexts = createTexts({
  MIN_ORDER_SMALL: ['minimum order', 'min. order'],
  MINIMUM_ORDER_REACHED_SMALL: ['Naabot mo na ang minimum order', 'Minimum order reached'],
  NO_MIN_ORDER_FREE_DELIVERY: ['Walang minimum, libre ang delivery', 'No minimum, free delivery'],
  FREE_DELIVERY_WITH_MIN_ORDER: ['Libre ang delivery sa', 'Free delivery with'],
  FREE_DELIVERY_FREE_CAPITAL: ['LIBRE na ang delivery', 'FREE delivery'],
});
