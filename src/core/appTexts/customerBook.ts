import { nameTable } from '@/contract/names/nameTable';
import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

const emptyCreditBook =
  'Mag-add na ng suki para mas madaling magpaload, maglista at maningil ng utang, at makapagbigay ng suki promos!';

const texts = createTexts({
  SUKI_CREDIT_EMPTY_VIEW: [emptyCreditBook, emptyCreditBook],
  SEND_FREE_TEXT: ['Magpadala ng libreng text', 'Send a free text'],
  SUKI_CREDIT_CONTENT_HEADER: ['Paalalahanan ang suki mo', 'Remind your customer'],
  SUKI_CREDIT_CONTENT_SUB_HEADER: ['Libre ang text para sa iyo.', 'The text is free for you.'],
  SUKI_TEXT_INPUT_ERRORS_MOBILENUMBER: ['09 at siyam pang numero ang kailangan', 'Enter 09 and nine more digits'],
  SUKI_TEXT_INPUT_ERRORS_AMOUNT: ['Ilagay ang halaga, mula piso pataas', 'Enter an amount of at least one peso'],

  THANK_YOU: ['Salamat!', 'Thank you!'],
  TRANSACTION_HISTORY_BTM_SHEET_MESSAGE: ['Naipadala na ang paalala.', 'Your reminder is on its way.'],
  TRANSACTION_HISTORY_BTM_SHEET_REMINDER_AMOUNT: [
    '. Pakibayaran kapag kaya mo na. Salamat!',
    '. Please pay when you can. Thank you!',
  ],
  MAGSEND_NG_PAALALA_KAY: ['Magpadala ng paalala kay', 'Send a reminder to'],
  TUNGKOL_SA_UTANG_NIYA: ['tungkol sa utang niya?', 'about what they owe?'],
  HI: ['Hi', 'Hi'],
  ANG_TOTAL_UTANG_MO_SA: ['Ang total utang mo sa', 'Your total balance at'],
  STORE_AY: ['store ay', 'store is'],

  AMOUNT_NA_INUTANG: ['Halagang inutang', 'Amount owed'],
  AMOUNT_NA_BINAYAD: ['Halagang binayad', 'Amount paid'],
  PAYMENT_AMOUNT: ['Halaga ng bayad', 'Payment amount'],
  DUE_DATE: ['Petsa ng bayaran', 'Due date'],
  DATE_OF_PAYMENT: ['Petsa ng bayad', 'Date of payment'],
  CUSTOMER_MOBILE_NUMBER: ['Mobile number ng suki', "Customer's mobile number"],
  ZERO_DECIMAL: ['0.00', '0.00'],
  EXAMPLE_E_X: ['Hal.', 'E.g.'],
  MOBILE_NUMBER_0_PREFIX: ['09XX XXX XXXX', '09XX XXX XXXX'],
  MAGPAUTANG: ['Magpautang', 'Lend'],
  NAGBAYAD: ['Nagbayad', 'Take payment'],
  PAUTANG: ['Pautang', 'Credit'],
  PAYMENT: ['Bayad', 'Payment'],
  TRANSACTIONHISTORY_EMPTY_VIEW: ['Wala pang nakalista.', 'Nothing is listed yet.'],
  ADD_SUKI_CUSTOMER_HEADER: ['Magdagdag ng suki', 'Add a customer'],
  SUKI_CUSTOMERS_EMPTY_VIEW: ['Wala ka pang suki dito. Magdagdag na!', 'No customers yet. Add your first one!'],
});

export const SukiCreditReminder = {
  contentHeader: texts.SUKI_CREDIT_CONTENT_HEADER,
  contentSubHeader: texts.SUKI_CREDIT_CONTENT_SUB_HEADER,
  sendFreeText: texts.SEND_FREE_TEXT,
  onSendReminderPress: texts.SEND_FREE_TEXT,
};

export const SukiTextInputErrors = {
  mobileNumber: texts.SUKI_TEXT_INPUT_ERRORS_MOBILENUMBER,
  amount: texts.SUKI_TEXT_INPUT_ERRORS_AMOUNT,
};

export const TransactionHistoryBottomSheet = {
  successModalHeader: texts.THANK_YOU,
  successModalMessage: texts.TRANSACTION_HISTORY_BTM_SHEET_MESSAGE,
  reminderAmount: texts.TRANSACTION_HISTORY_BTM_SHEET_REMINDER_AMOUNT,
  reminderHeader: (customer: string) => ` ${texts.MAGSEND_NG_PAALALA_KAY} ${customer}  ${texts.TUNGKOL_SA_UTANG_NIYA}`,
  /** The text message that reminds the customer of the debt. The extra spaces are part of the message, so keep them. */
  reminderMsg: (customer: string, store: string) =>
    `${texts.HI} ${customer}! ${texts.ANG_TOTAL_UTANG_MO_SA} \n    ${store}'s  ${texts.STORE_AY}`,
};

/** The book in which the store writes down what its customers owe. */
export const Zoda = {
  formKeys: nameTable(['amount', 'date', 'otherDetails', 'firstName', 'lastName', 'mobileNumber']),
  formLabels: {
    utangAmount: texts.AMOUNT_NA_INUTANG,
    bayadAmount: texts.AMOUNT_NA_BINAYAD,
    paymentAmount: texts.PAYMENT_AMOUNT,
    dueDate: texts.DUE_DATE,
    datePayment: texts.DATE_OF_PAYMENT,
    details: appStrings.DETAILS,
    firstName: appStrings.FIRST_NAME,
    lastName: appStrings.LAST_NAME,
    mobileNumber: texts.CUSTOMER_MOBILE_NUMBER,
  },
  formPlaceHolders: {
    amount: texts.ZERO_DECIMAL,
    details: `${texts.EXAMPLE_E_X} Load 100`,
    mobileNumber: texts.MOBILE_NUMBER_0_PREFIX,
  },
  titles: { magpautang: texts.MAGPAUTANG, nagbayad: texts.NAGBAYAD },
  transactionTypes: { pautang: texts.PAUTANG, payment: texts.PAYMENT },
  sukiCredit: { emptyView: texts.SUKI_CREDIT_EMPTY_VIEW },
  transactionHistory: { emptyView: texts.TRANSACTIONHISTORY_EMPTY_VIEW },
  addSukiCustomer: { header: texts.ADD_SUKI_CUSTOMER_HEADER },
  sukiCustomers: { emptyView: texts.SUKI_CUSTOMERS_EMPTY_VIEW },
};
