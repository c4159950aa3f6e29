import { createTexts } from '@/core/texts';

/** Texts of what a supplier's order comes to. */
export const summaryTexts = createTexts({
  SMALL_ORDER_FEE: ['Bayad sa maliit na order', 'Small order fee'],
  SMALL_ORDER_FEE_WITH_COLON: ['Bayad sa maliit na order:', 'Small order fee:'],
  /** Of one supplier, with its fee. */
  SUBTOTAL: ['Kabuuan', 'Total'],
  /** Where the day of delivery can't be told yet. */
  PLEASE_SELECT_ORDER: ['Pipiliin ang araw ng delivery sa checkout', 'You pick the delivery day at checkout'],
});
