import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

export const texts = createTexts({
  MY_BILLS: ['Mga bill ko', 'My bills'],
  OUTSTANDING_BALANCE: ['Kailangan nang bayaran', 'To be paid now'],
  UPCOMING_PAYMENTS: ['Mga susunod na bayaran', 'Upcoming payments'],
  NO_OUTSTANDING_BILLS: ['Wala kang babayaran', 'No outstanding bills'],
  USE_YOUR_BRIVO_CREDIT_TODAY: [
    `Nandito lang ang ${Ledra} kapag kailangan mo.`,
    `You have no bills to pay. ${Ledra} is here when you need it.`,
  ],

  GET_UP_TO: ['Kumuha ng hanggang', 'Get up to'],
  THREE_HUNDRED_SUPPLIERS: ['300+ supplier', '300+ suppliers'],
  YOU_HAVE: ['Mayroon kang', 'You have'],
  CREDIT: ['credit', 'credit'],
  INSTANT_CASH: ['instant cash', 'instant cash'],
  AVAILABLE: ['magagamit', 'available'],
});
