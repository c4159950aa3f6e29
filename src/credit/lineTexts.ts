import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

/** Texts for the credit lines, and for the amounts that are due. */
export const lineTexts = createTexts({
  LEDRA_VUDARUR: [`${Ledra} Vudarur`, `${Ledra} Vudarur`],
  LEDRA_KALYO_PLUS: [`${Ledra} Kalyo Plus`, `${Ledra} Kalyo Plus`],
  RIMBO_HEADER: ['Rimbo cash loan', 'Rimbo cash loan'],
  BRIVO_BUSINESS_LOAN: ['Business loan', 'Business loan'],

  STOCK_NOW_PAY_LATER: ['Umorder ngayon, bayaran mamaya', 'Order now, pay later'],
  LOAD_NOW_PAY_LATER: ['Load at bills, bayaran mamaya', 'Load and bills now, pay later'],
  CASH_FOR_SUPPLIERS: ['Cash para sa supplier', 'Cash for your suppliers'],
  FOR_STOCK_FROM: ['na pambili sa', 'to buy stock from'],
  FOR_LOAD_AND_BILLS: ['na pambayad ng load at bills', 'for load and bills'],
  FOR_ANY_SUPPLIER: ['para sa kahit sinong supplier', 'for any supplier'],

  WHAT_DO_YOU_NEED_CREDIT_FOR: ['Para saan ang utang mo?', 'What do you need credit for?'],
  WHAT_ELSE_DO_YOU_NEED_CREDIT_FOR: ['May iba ka pa bang kailangan?', 'What else do you need credit for?'],
  ACTIVATE: ['Buksan', 'Activate'],
  USE: ['Gamitin', 'Use it'],
  SEE_BILLS: ['Mga bill', 'See bills'],
  READY_FOR_YOU: ['Handa na para sa iyo', 'Ready for you'],
  PAY_YOUR_BILL_TO_UNLOCK: ['Bayaran ang bill para mabuksan', 'Pay your bill to unlock it'],
  DEACTIVATED: ['Hindi na magagamit', 'No longer available'],
  CALL_US: ['Tumawag kung may tanong ka', 'Call us if you have questions'],

  VIEW_BILLS: ['Mga bill', 'View bills'],
  DUE_IN_THE_NEXT_7_DAYS: ['Babayaran sa loob ng 7 araw', 'Due in the next 7 days'],
  PAYMENT_DUE_TOMORROW: ['May bayaran ka bukas', 'Payment due tomorrow'],
  PAYMENT_DUE_TODAY: ['May bayaran ka ngayon', 'Payment due today'],
  YOU_HAVE_OVERDUE_PAYMENTS: ['May bayarang lampas na', 'You have overdue payments'],
  ALL_CREDIT_LINES_HAVE_BEEN_DEACTIVATED: ['Sarado na ang lahat ng credit mo', 'Your credit has been closed'],
  PAY_TO_CONTINUE_USING_YOUR_CREDIT: ['Magbayad para tuloy ang credit mo', 'Pay to keep using your credit'],
  PAY_TO_RESTORE_YOUR_CREDIT: ['Magbayad para magamit ulit ang credit mo', 'Pay to use your credit again'],
  PAY_YOUR_OUTSTANDING_BALANCE: ['Bayaran ang natitira mong utang', 'Pay what you still owe'],
});
