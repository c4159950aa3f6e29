import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Tokara, BrivoWallet } = productNames;

export const coinTexts = createTexts({
  TOKARA_TRANSACTIONS: [`Mga transaksyon sa ${Tokara}`, `${Tokara} transactions`],
  NURO_POINTS: [Tokara, Tokara],
  FILTER_HISTORY: ['Alin ang gusto mong makita?', 'What do you want to see?'],
  ALL_TRANSACTIONS: ['Lahat ng transaksyon', 'All transactions'],
  TODAY: ['Ngayong araw', 'Today'],
  YESTERDAY: ['Kahapon', 'Yesterday'],
  THIS_WEEK: ['Nakaraang 7 araw', 'Last 7 days'],
  ORDERING: ['Mga order', 'Orders'],
  TOP_UP_TOKARA: [`Top up ng ${BrivoWallet}`, `${BrivoWallet} top-ups`],
  NO_RESULTS_FOUND: ['Walang nakita', 'Nothing found'],
  TOKARA_TRANSACTION_HISTORY_EMPTY_MESSAGE: [
    'Dito mo makikita ang bawat pasok at labas ng pera mo.',
    'All that comes in and goes out will show here.',
  ],
  NONE_OF_THESE: ['Wala nito sa mga huling transaksyon mo.', 'There are none among your latest transactions.'],
});
