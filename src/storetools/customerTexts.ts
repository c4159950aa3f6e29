import { createTexts } from '@/core/texts';

const consent =
  'Sa pag-click ng save, kinukumpirma mo na ang iyong suki (end consumer/customer) ay nagbigay ng kanyang pahintulot at awtoridad sa iyo na iproseso ang kanilang personal na impormasyon upang ma-isave ang kanyang mga detalye para magamit muli sa mga susunod na transaksyon at sa mga layunin para sa marketing.';

export const customerTexts = createTexts({
  SUKI_UTANG: ['Zoda Lista', 'Zoda Lista'],
  UTANG_NG_MGA_SUKI_MO: ['Utang ng mga suki mo', 'What your customers owe'],
  SEARCH_SUKI: ['Maghanap ng suki', 'Search a customer'],
  ADD_SUKI: ['Magdagdag ng suki', 'Add a customer'],
  NOBODY_FOUND: ['Walang ganitong pangalan.', 'Nobody goes by that name.'],
  BOOK_NOT_LOADED: ['Hindi makuha ang mga suki mo.', "Your customers couldn't be loaded."],
  LEDGER_NOT_LOADED: ['Hindi makuha ang listahan ng utang.', "What your customers owe couldn't be loaded."],
  ADDED: ['Suki na', 'Added'],
  NO_NUMBER: ['Walang number', 'No number'],
  NEW_SUKI_ADDED: ['May bago ka nang suki', 'New customer added'],
  NA_RECORD_NA_ANG_IYONG_SUKI: ['Nasa listahan na ang suki mo.', 'Your customer is on the list now.'],
  ACCEPT_CONTACTS_PERMISSION: [
    'Payagan muna ang app na makita ang contacts mo.',
    'Please allow the app to see your contacts first.',
  ],
  MY_SUKI_SMALLFONT_TEXT: [consent, consent],

  SUKI_BOOK: ['Zoda Book', 'Zoda Book'],
  MY_SUKI_CUSTOMERS: ['Mga suki ko', 'My customers'],
  MOVE_THE_CAMERA_SLIGHTLY: ['Igalaw nang kaunti ang camera', 'Move the camera slightly'],

  SELECT_CUSTOMER: ['Pumili ng suki', 'Select a customer'],
  SEARCH_CONTACTS: ['Maghanap sa contacts', 'Search your contacts'],
  CREATE_NEW_CUSTOMER: ['Bagong suki', 'New customer'],
  MY_PHONE_CONTACTS: ['Contacts sa phone ko', 'My phone contacts'],
  NO_CONTACTS: ['Walang contact na may mobile number.', 'No contact has a mobile number.'],
  CONTACTS_NOT_READ: ['Hindi mabasa ang contacts mo.', "We couldn't read your contacts."],
  NEW_SUKI_DETAILS: ['Detalye ng bagong suki', 'New customer'],
  SUKI_OTP: ['Ilagay ang code ng suki mo', "Enter your customer's code"],
  TYPE_OTP: ['Hingin sa suki mo ang code na ipinadala sa ', 'Ask your customer for the code we sent to '],
  NOT_REGISTERED: [
    'Walang sagot. Tingnan kung nasa listahan na ang suki bago mo ulitin.',
    'We got no answer. See whether the customer is listed before you try again.',
  ],
  NOT_VERIFIED: ['Walang sagot. Pindutin ulit ang Magpatuloy.', 'We got no answer. Press Continue again.'],

  REMINDER_NOT_KNOWN: [
    'Hindi namin alam kung natanggap ang text. Tanungin muna ang suki mo bago ulitin.',
    "We can't tell whether the text arrived. Ask your customer before you send it again.",
  ],

  TOTAL_OWED: ['Kabuuang utang', 'Total owed'],
  HISTORY: ['Listahan', 'History'],
  DUE: ['Bayaran sa', 'Due'],
  UMUTANG: ['Umutang', 'Borrowed'],
  NAGBAYAD: ['Nagbayad', 'Paid'],
  CREDIT_SAVED: ['Nailista na ang utang', 'Credit written down'],
  PAYMENT_SAVED: ['Nailista na ang bayad', 'Payment written down'],
  EDIT_SAVED: ['Naitama na ang listahan', 'Entry corrected'],

  DISCARD: ['Umalis', 'Discard'],
  DISCARD_UNSAVED_CHANGES: ['Umalis nang hindi sine-save?', 'Discard your changes?'],
  CHANGES_TRANSACTION_WILL_NOT_BE_SAVED: [
    'Mananatili sa listahan ang huling na-save.',
    'The list keeps what was saved last.',
  ],

  SAVE_TO_BOOK: ['I-save sa Zoda Book', 'Save to Zoda Book'],
  NOT_A_SUKI: ['Hindi ko siya suki', 'Not a customer of mine'],
  SAVED_TO_BOOK: ['Nasa Zoda Book na siya.', 'Saved to your Zoda Book.'],
});
