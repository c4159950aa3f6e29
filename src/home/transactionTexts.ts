import { createTexts } from '@/core/texts';

export const transactionTexts = createTexts({
  RECENT_TRANSACTIONS: ['Mga huling transaksyon', 'Recent transactions'],
  TRANSACTION_HISTORY_SYMBOL: ['Mga nabenta mo', 'Your sales'],
  TRANSACTIONS_NOT_LOADED: ['Hindi makuha ang mga transaksyon mo.', "Couldn't get your transactions."],
});
