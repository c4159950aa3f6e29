import { createTexts } from '@/core/texts';

export const texts = createTexts({
  ALL_ACTIVITIES: ['Lahat ng activities', 'All activities'],
  INVALID_ORDER_ID: ['Hindi mabuksan ang order na ito.', "This order can't be opened."],
});
