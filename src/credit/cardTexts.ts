import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

/** Texts for the cards that show store credit on other screens. */
export const cardTexts = createTexts({
  LEDRA_BUY_NOW_PAY_LATER: [`${Ledra}: bili muna, bayad mamaya`, `${Ledra}: buy now, pay later`],
  LEDRA_SUBTITLE: ['Umorder at magbenta kahit kulang ang puhunan.', 'Order and sell though you are short of cash.'],
  // Labels for the total of all unpaid bills
  OVERDUE: ['Utang, may lampas na', 'Owed, some overdue'],
  TOTAL_OUTSTANDING: ['Lahat ng babayaran', 'Total outstanding'],
  PAY_BILL: ['Bayaran ang bill', 'Pay bill'],

  Ledra_MODAL_HEADER: [`Wala pang ${Ledra} dito`, `${Ledra} isn't here yet`],
  Ledra_MODAL_SUB_HEADER: [
    `Hindi pa magagamit ang ${Ledra} sa serbisyong ito. Magbayad muna gamit ang wallet mo.`,
    `You can't use ${Ledra} for this service yet. Please pay with your wallet.`,
  ],

  OR_GET_CASH_UP_TO: [
    (amount: string) => `o kumuha ng cash hanggang ${amount}`,
    (amount: string) => `or get cash up to ${amount}`,
  ],
  UP_TO_LIMIT_RIMBO: [(amount: string) => `Hanggang ${amount}`, (amount: string) => `Up to ${amount}`],
  BAYARAN_MUNA_ANG_LEDRA: [`Bayaran muna ang ${Ledra}`, `Please pay your ${Ledra} first`],
  HINDI_KA_MAKAKAAVAIL_NG_RIMBO: [
    'May bill ka pang babayaran. Makakakuha ka ulit ng cash pagkabayad mo.',
    'You have a bill to pay. After that you can get cash again.',
  ],
  PAY_LEDRA_BILL: ['Bayaran ang bill', 'Pay the bill'],
});
