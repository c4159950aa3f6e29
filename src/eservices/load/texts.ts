import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

/** Texts for selling load, game codes and WiFi codes. */
export const loadTexts = createTexts({
  WHOSE_NUMBER: ['Kanino ang load?', 'Who is it for?'],
  CAN_NOT_LOAD: [
    (wallet: string) => `Hindi puwedeng mag-cash in sa sarili mong ${wallet}.`,
    (wallet: string) => `You can’t put cash into your own ${wallet}.`,
  ],
  WHOSE_PURCHASE: ['Para kanino ito?', 'Who is it for?'],
  WHOSE_ACCOUNT: ['Para kaninong account?', 'Whose account is it for?'],
  MOBILE_NUMBER: ['Mobile number ng customer', "Customer's mobile number"],
  ACCOUNT: ['Account ng customer', "Customer's account"],
  INVALID_NUMBER_MESSAGE: ['Hindi kumpleto ang number.', 'This number is not complete.'],

  HEADER_TEXT: ['Pumili ng load', 'Choose the load'],
  HEADER_OTHERS: ['Pumili ng bibilhin', 'Choose what to buy'],
  LOAD_PACKAGE_APPEND: ['load packages', 'load packages'],
  FOR_CUSTOMER: [(customer: string) => `Para kay ${customer}`, (customer: string) => `For ${customer}`],
  SEARCH: ['Hanapin ang pangalan o presyo', 'Search by name or price'],
  SUBHEADING_TEXT1: ['Gumamit ng', 'Pay with'],
  SUBHEADING_TEXT2: [productNames.Tokara, productNames.Tokara],
  SUBHEADING_TEXT3: ['at kumita pa.', 'and earn on every sale.'],
  NOT_LOADED: ['Hindi makuha ang listahan.', 'The list couldn’t be loaded.'],
  NOTHING_SOLD: ['Wala pang mabibili rito ngayon.', 'There is nothing to buy here now.'],
  NOTHING_FOUND: ['Walang ganito. Subukan ang ibang salita.', 'Nothing like that. Try another word.'],
  CHOOSE_ANOTHER: ['Pumili ng iba', 'Choose another one'],

  PREPAID_LOAD: ['Prepaid load', 'Prepaid load'],
  CONFIRM_DETAILS: ['Tama ba ito?', 'Is this right?'],
  PAYMENT_OVERVIEW: ['Babayaran', 'What is paid'],
  VALID_UNTIL: ['Hanggang', 'Until'],
  CONFIRM: ['Tama, magpatuloy', 'Yes, continue'],
  EDIT_DETAILS: ['Baguhin', 'Change it'],

  INSUFFICIENT_BALANCE: ['Kulang ang balanse mo', 'Your balance is too low'],
  PIMORAS_ARE_NOT_ENOUGH: [
    `Kulang ang ${productNames.Tokara} mo para dito.`,
    `There isn't enough in your ${productNames.Tokara} for this.`,
  ],
});
