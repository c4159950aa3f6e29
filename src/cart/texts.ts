import { createTexts } from '@/core/texts';

export const texts = createTexts({
  ALREADY_IN_CART: ['Nasa cart mo na ito.', 'This is in your cart already.'],
});
