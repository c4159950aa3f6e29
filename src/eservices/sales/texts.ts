import { createTexts } from '@/core/texts';

export const salesTexts = createTexts({
  SALES: ['Mga nabenta mo', 'Your sales'],
  SEARCH_TRANSACTION_MESSAGE: ['Maghanap ng transaksyon', 'Search a transaction'],
  LOAD_MORE: ['Ipakita pa ang iba', 'Show more'],
  NO_SALES: ['Wala ka pang nabebenta.', "You haven't sold anything yet."],
  NOTHING_FOUND: ['Walang nahanap na transaksyon.', 'No transaction was found.'],
  SALES_NOT_LOADED: ['Hindi makuha ang mga transaksyon.', "The transactions couldn't be loaded."],
  DETAILS_NOT_LOADED: ['Hindi makuha ang transaksyon.', "The transaction couldn't be loaded."],
  SALE_NOT_FOUND: ['Wala sa listahan mo ang transaksyong ito.', "This transaction isn't among yours."],
});
