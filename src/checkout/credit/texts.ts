import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

export const texts = createTexts({
  // Options for paying back credit
  PROCESSING_FEE_SMALL: ['fee', 'fee'],
  FIRST_PAYMENT_UPON_DELIVERY: ['Unang bayad pagka-deliver', 'First payment on delivery'],
  FIRST_PAYMENT: [
    (days: number) => `Unang bayad ${days} araw pagka-deliver`,
    (days: number) => `First payment ${days} days after delivery`,
  ],
  INSTALLMENTS: [(count: number) => `${count} hulog`, (count: number) => `${count} installments`],

  // The summary of the installments
  FETCHING_INSTALLMENT_SUMMARY: ['Kinukuha ang hulugan mo…', 'Getting your installments…'],
  PAYMENT_SCHEDULE: ['Mga petsa ng bayad', 'When you pay'],
  PAYMENT_PROMO: ['Promo sa bayad', 'Payment promo'],
  CASHBACK: ['Balik sa iyo', 'Cashback'],
  TOTAL_TO_PAY_BACK: ['Kabuuang babayaran', 'Total to pay back'],
  ON_DELIVERY: ['Bayaran sa rider', 'Paid to the rider'],
  USE_THIS_PLAN: ['Gamitin ang hulugang ito', 'Use these installments'],
  PLAN_NOT_LOADED: ['Hindi makuha ang mga petsa ng bayad.', "The dates of your payments couldn't be loaded."],

  // What credit costs
  LEDRA_TOTAL: [`Kabuuang bayad sa ${Ledra}`, `Total ${Ledra} payment`],
  LEDRA_BILLING: [`Bayad sa ${Ledra}`, `${Ledra} billing`],
  LEDRA_AVAILED: [`${Ledra} na ginamit`, `${Ledra} used`],
  LEDRA_PAYMENT_DUE: [`Babayaran sa ${Ledra}`, `${Ledra} payment due`],
  DUE: ['Bayaran sa', 'Due'],
});
