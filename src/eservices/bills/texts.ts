import { createTexts } from '@/core/texts';

export const billTexts = createTexts({
  FORM_NOT_LOADED: ['Hindi makuha ang form ng biller.', "The biller's form couldn’t be loaded."],
  NO_FORM: ['Hindi pa mababayaran ang biller na ito dito.', "This biller can't be paid here yet."],
  CHECKING_BILL: ['Tinitingnan ang bill…', 'Checking the bill…'],
  BILLER_ERROR_TITLE: ['Hindi makumpirma ng biller', "The biller can't confirm it"],
  BILLER_ERROR_MESSAGE: [
    'Hindi sumasagot ang biller ngayon. Walang nabawas sa iyo. Subukan ulit mamaya.',
    'The biller isn’t answering right now. Nothing was taken from you. Please try again later.',
  ],
  GENERIC_ERROR_TITLE: ['Tingnan ulit ang bill', 'Please check the bill'],
  GENERIC_ERROR_MESSAGE: [
    'Hindi mabasa ang code na ito. I-type na lang ang nasa bill.',
    'This code can’t be read. Please type what the bill says.',
  ],

  CONFIRM_BILL: ['Tama ba ang bill?', 'Is the bill right?'],
  PAYMENT_OVERVIEW: ['Babayaran', 'What is paid'],
  CONFIRM: ['Tama, magpatuloy', 'Yes, continue'],
  EDIT: ['Baguhin', 'Change it'],
  CAPTION_1: ['Hindi na mababawi ang bayad sa bill. ', 'A bill can’t be taken back once it is paid. '],
  CAPTION_2: ['Basahin muna sa customer ang detalye.', 'Read the details to your customer first.'],

  HOW_TO_SEND: ['Saan ipapadala ang resibo?', 'Where should the receipt go?'],
  SEND_VIA: ['Ipadala sa', 'Send by'],
  OPTIONS_NOT_LOADED: [
    'Hindi makuha ang mga paraan ng pagpapadala ng resibo.',
    'The ways to send the receipt couldn’t be loaded.',
  ],
  VALID_PHONE_ERROR_MESSAGE: ['Kulang o mali ang number.', "This isn't a whole mobile number."],
  VALID_EMAIL_ERROR_MESSAGE: ['Hindi tama ang email na ito.', "This isn't an email address."],
  CUSTOMER_EMAIL_ADDRESS: ['Email ng customer', "Customer's email"],
  CHOOSE_RECEIPT: ['Pumili ng isa at kumpletuhin ito.', 'Choose one and fill it in.'],

  TERMS_AND_CONDITIONS: ['Bago magsimula', 'Before you start'],
  TERMS_PROMPT_MESSAGE: [
    'Basahin ang mga tuntunin. Isang beses mo lang itong gagawin.',
    'Please read the terms. You only do this once.',
  ],
  LICENSE_AGREEMENT_TITLE: ['Mga tuntunin', 'Terms'],
  CASH_IN_POINT: ['Cash-in Point', 'Cash-in Point'],
  ACCEPT: ['Tinatanggap ko', 'I accept'],
  PLEASE_ACCEPT_TERMS_MESSAGE: ['Kailangan munang tanggapin ang mga tuntunin.', 'The terms have to be accepted first.'],
});
