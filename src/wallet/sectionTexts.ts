import { createTexts } from '@/core/texts';

/** Of the sections of the pay tab, which the screens of wallet and credit show, too. */
export const sectionTexts = createTexts({
  RECENT_WALLET_TRANSACTIONS: ['Mga huling transaksyon', 'Recent transactions'],
  VIEW_ALL_WALLET_TRANSACTIONS: ['Tingnan ang lahat ng transaksyon', 'See all transactions'],
  PROCESSING: ['Pinoproseso', 'Processing'],
  NO_TRANSACTIONS: ['Wala ka pang transaksyon.', 'You have no transactions yet.'],
});
