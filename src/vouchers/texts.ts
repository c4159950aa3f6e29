import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // Tags of products
  BUNDLE: ['Bundle', 'Bundle'],
  SALE_ENDS_IN: ['Sale hanggang', 'Sale until'],
  CASH_BACK: ['cash back', 'cash back'],
  DISCOUNT_SMALL: ['discount', 'discount'],
});
