import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

/** Texts of the lower half of the home screen, which loads after the upper half. */
export const footerTexts = createTexts({
  USE_LEDRA_TO_PAY_SUPPLIERS: [
    `Bayaran ang mga supplier gamit ang ${productNames.Ledra}`,
    `Pay your suppliers with ${productNames.Ledra}`,
  ],
  LOAD_BILL_PAY_SUPPLIERS: ['Para sa load, bills at bayad sa supplier', 'For load, bills and paying suppliers'],
  RECENT_TRANSACTIONS: ['Mga huling transaksyon', 'Recent transactions'],
  TRANSACTION_HISTORY_SYMBOL: ['Mga nabenta mo', 'Your sales'],
});
