import { createTexts } from '@/core/texts';

/** Texts of what a supplier's order comes to. */
export const summaryTexts = createTexts({
  SMALL_ORDER_FEE_WITH_COLON: ['Bayad sa maliit na order:', 'Small order fee:'],
  ORDER_TOTAL: ['Kabuuan ng order', 'Order total'],
});
