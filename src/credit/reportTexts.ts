import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

/** Texts for reporting a problem with a bill of store credit, or with a purchase on it. */
export const reportTexts = createTexts({
  WHAT_IS_WRONG: [`Ano ang problema sa ${Ledra} mo?`, `What is wrong with your ${Ledra}?`],
  SENDING: ['Ipinapadala ang report mo…', 'Sending your report…'],
  ISSUE_REPORTED: ['Problema', 'Problem'],
  TELL_US_MORE: ['Ikuwento mo sa amin', 'Tell us more'],
  DETAILS_HELP: [
    'Kapag kumpleto ang detalye, mas mabilis namin itong maaayos.',
    'The more we know, the sooner we can sort it out.',
  ],
  WHAT_HAPPENED: ['Ano ang nangyari?', 'What happened?'],
  AMOUNT_PAID: ['Magkano ang binayad mo', 'Amount that you paid'],
  SHIPPER_NAME: ['Pangalan ng rider', "Rider's name"],
  DATE_OF_PAYMENT: ['Kailan ka nagbayad', 'Day on which you paid'],
  PICK_TRANSACTIONS: ['Alin dito ang may problema?', 'Which of these are wrong?'],
  TRANSACTIONS_HAVE_BEEN_SELECTED: ['transaksyon ang napili', 'chosen'],
  NO_TRANSACTIONS: ['Walang transaksyon dito.', 'There are no transactions here.'],
  NO_ISSUES: ['Walang mare-report dito ngayon.', 'There is nothing to report here now.'],
  FAILED_TO_FETCH_ISSUES: ['Hindi makuha ang mga puwedeng i-report.', "What can be reported couldn't be loaded."],

  RECEIVED: ['Natanggap ang report mo', 'We got your report'],
  TICKET: ['Report', 'Report'],
  WILL_CHECK_BILL: ['Titingnan namin ang bill mo at babalitaan ka.', 'We will check your bill and tell you.'],
  WILL_CHECK: ['Titingnan namin ito at babalitaan ka.', 'We will look into it and tell you.'],
  NOT_SENT: ['Hindi naipadala ang report mo', "Your report wasn't sent"],
  NOT_SENT_CONTENT: ['Hindi pa namin natatanggap ang report mo.', "We haven't got your report yet."],
  BACK_TO_BILL: ['Bumalik sa bill', 'Back to the bill'],
});
