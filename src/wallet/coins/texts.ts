import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Tokara } = productNames;

/** Texts for reporting a wrong entry of the coin history. */
export const texts = createTexts({
  YOUR_TOKARA: [`${Tokara} mo`, `Your ${Tokara}`],
  WHAT_WAS_WRONG_WITH_THIS_TRANSACTION: ['Ano ang mali sa transaksyong ito?', 'What was wrong with this transaction?'],
  REPORTING_ISSUE_PLEASE_WAIT: ['Ipinapadala ang report mo…', 'Sending your report…'],
  TIME: ['Oras', 'Time'],

  I_DID_NOT_DO_THIS_TRANSACTION: ['Hindi ako ang gumawa nito', "I didn't make this transaction"],
  WRONG_AMOUNT_SENT: ['Mali ang halaga', 'The amount is wrong'],
  DUPLICATE_TRANSACTION: ['Dalawang beses itong nangyari', 'It happened twice'],
  TRANSACTION_DID_NOT_PROCESS: ['Hindi natuloy ang transaksyon', "The transaction didn't go through"],
  OTHER: ['Iba pa', 'Something else'],
  TELL_US: ['Ikuwento mo sa amin', 'Tell us what happened'],

  YOUR_DISPUTE_IS_BEING_LOOKED: ['Tinitingnan na namin ang report mo', "We're looking into your report"],
  TICKET: ['Ticket', 'Ticket'],
  OOPS: ['Hindi naipadala ang report mo', "Your report wasn't sent"],
  NOT_SURE: ['Hindi pa tiyak kung dumating ang report mo', "We're not sure that your report has arrived"],
  FAILURE_CONTENT: [
    'Walang sagot sa ngayon. Subukan ulit: isang beses lang ito bibilangin.',
    'There is no answer right now. Try again: it counts only once.',
  ],
});
