import { createTexts } from '@/core/texts';

export const summaryTexts = createTexts({
  SMALL_ORDER_FEE: ['Bayad sa maliit na order', 'Small order fee'],
  SMALL_ORDER_FEE_WITH_COLON: ['Bayad sa maliit na order:', 'Small order fee:'],
  /** The total of one supplier's order, with the delivery fee. */
  SUBTOTAL: ['Kabuuan', 'Total'],
  /** Shown if the delivery date isn't known yet. */
  PLEASE_SELECT_ORDER: ['Pipiliin ang araw ng delivery sa checkout', 'You pick the delivery day at checkout'],
});
