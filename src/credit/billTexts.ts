import { createTexts } from '@/core/texts';

/** Texts about the content of a bill of store credit, and about paying the bill. */
export const billTexts = createTexts({
  SUMMARY: ['Buod ng bill', 'Bill summary'],
  BREAKDOWN: ['Laman ng bill', 'What is in this bill'],
  SEE_BREAKDOWN: ['Tingnan ang laman', 'See what is in it'],
  PAYMENTS: ['Mga bayad mo', 'Your payments'],
  LATE_FEE: ['Late fee', 'Late fee'],
  FREE: ['Libre', 'Free'],
  NOT_YET_DUE: ['Hindi pa kailangang bayaran', 'Not due yet'],
  WITH_FEE: [(fee: string) => `Kasama ang ${fee} na fee`, (fee: string) => `With a fee of ${fee}`],
  PAID: ['Bayad na', 'Paid'],
  AT_BANK: ['Nasa bangko', 'At your bank'],
  DUE_TODAY: ['Bayaran ngayon', 'Due today'],
  DUE_TOMORROW: ['Bayaran bukas', 'Due tomorrow'],
  OVERDUE: ['Lampas na', 'Overdue'],
  PAY_EARLY: ['Magbayad nang maaga', 'Pay early'],
  GO_ON_AT_BANK: ['Ituloy sa bangko', 'Go on at your bank'],
  REPORT_ISSUE: ['I-report', 'Report a problem'],
  VIEW_DETAILS: ['Tingnan', 'View details'],
  OPEN_BILL: ['Tingnan at bayaran', 'See and pay'],
  NO_LINES: ['Wala pang laman ang bill na ito.', 'There is nothing in this bill yet.'],
  FAILED_TO_FETCH_BILL_SUMMARY: ['Hindi makuha ang bill.', "The bill couldn't be loaded."],

  OUTSTANDING_BILLS: ['Mga bill na babayaran', 'Outstanding bills'],
  DUE_EVERY: ['Bayaran tuwing', 'Due every'],
  NO_BILLS_TITLE: ['Walang babayaran', 'Nothing to pay'],
  NO_BILLS: ['Wala kang bill na kailangang bayaran ngayon.', 'You have no bills to pay right now.'],

  INSTALLMENT: ['Hulugan', 'Installments'],
  INSTALLMENT_SUMMARY: ['Buod ng order', 'Order summary'],
  UPCOMING_PAYMENTS: ['Mga babayaran', 'Payments'],
  TOTAL_COST: ['Kabuuan', 'Total cost'],
  NO_PAYMENTS: ['Wala pang hulog dito.', 'There are no payments yet.'],
  FAILED_TO_FETCH_INSTALLMENT_BILL_SUMMARY: ['Hindi makuha ang hulugan.', "The installments couldn't be loaded."],

  TRANSACTIONS: ['Mga transaksyon', 'Transactions'],
  NO_TRANSACTIONS: ['Wala pang transaksyon.', 'There are no transactions yet.'],
  FAILED_TO_FETCH_TRANSACTIONS: ['Hindi makuha ang mga transaksyon.', "The transactions couldn't be loaded."],
});
