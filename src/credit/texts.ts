import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

/** Texts that several parts of store credit use. */
export const texts = createTexts({
  MY_LEDRA: [`${Ledra} ko`, `My ${Ledra}`],
  VUDARUR_DESCRIPTION: ['Para sa stock', 'For stock'],
  KALYO_PLUS_DESCRIPTION: ['Para sa load at bills', 'For load and bills'],
  MAX_LIMIT: ['Max limit', 'Max limit'],
  DAILY_LIMIT: ['Limit ngayong araw', "Today's limit"],
  DAILY_LIMIT_TITLE: ['Limit sa isang araw', 'Daily limit'],
  DAILY_LIMIT_MAXED: ['Naabot mo na ang limit ngayong araw', "You've reached today's limit"],

  DAILY_LIMIT_NOTE: ['Magagamit mo pa ito ngayon', 'You can still use this today'],
  DAILY_LIMIT_RENEWS: ['Babalik ito bukas.', 'It renews tomorrow.'],
  LOCKED: ['Naka-lock', 'Locked'],
  LOCKED_DESCRIPTION: ['Umorder pa para mabuksan ito.', 'Order more to unlock it.'],
  LOCKED_FOR_NOW: ['Naka-lock muna', 'Locked for now'],
  LOCKED_FOR_NOW_DESCRIPTION: ['Bayaran ang bill para magamit ulit.', 'Pay your bill to use it again.'],

  BILL_NUMBER: ['Bill number', 'Bill number'],
  CURRENT_BILL: ['Kasalukuyang bill', 'Current bill'],
  BILL_CAPITAL: ['Bill', 'Bill'],
  INSTALLMENT_BILL: ['Hulugang bill', 'Installment bill'],
  AMOUNT_TO_BE_SPLIT: ['Hahatiin pa ang halagang ito', 'This amount is still to be split'],
  LEDRA_PAY_BILL_NOW: ['Bayaran na', 'Pay now'],
  MORE_INFO: ['Alamin pa', 'More info'],
  VIEW_BILL: ['Tingnan', 'View bill'],

  // The app adds a date after each of the next three texts.
  DUE_TODAY_WITH_COMMA: ['Bayaran ngayon,', 'Due today,'],
  DUE_TOMORROW_WITH_COMMA: ['Bayaran bukas,', 'Due tomorrow,'],
  OVERDUE_SINCE: ['Lampas na mula', 'Overdue since'],
  INSTALLMENTS_BEING_PROCESSED: ['Pinoproseso ang hulugan', 'Installments being processed'],

  POWERED_BY: ['Hatid ng', 'Powered by'],

  FAILED_TO_FETCH_CREDIT: [`Hindi makuha ang ${Ledra} mo.`, `Couldn't get your ${Ledra}.`],
  FAILED_TO_FETCH_BILLS: [`Hindi makuha ang mga ${Ledra} bill mo.`, `Couldn't get your ${Ledra} bills.`],
});
