import { createTexts } from '@/core/texts';

/** Texts of the cart's two screens. */
export const screenTexts = createTexts({
  MY_CARTS: ['Mga cart ko', 'My carts'],
  ORDER_HOME_NOTICE: ['Isa-isang iche-checkout ang bawat supplier.', 'Check out one supplier at a time.'],
  ORDER_HOME_NOTICE_MULTIPLE_CARTS: [
    'I-check ang supplier na iche-checkout mo ngayon.',
    'Tick the suppliers you want to check out now.',
  ],
  ORDER_NOW_CAPITAL: ['Umorder na', 'Order now'],
  CARTS_NOT_LOADED: [
    'Hindi makuha ang mga supplier mo. Nandito pa ang laman ng cart mo.',
    "Your suppliers couldn't be loaded. What is in your cart is still there.",
  ],
});
