import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { BrivoWallet, Ledra } = productNames;

export const bankTexts = createTexts({
  // Linking a bank
  LINK: [(bank: string) => `I-link ang ${bank}`, (bank: string) => `Link ${bank}`],
  YOUR_BANK: ['bank account', 'bank account'],
  SECURE_LOGIN: [
    (bank: string) => `Dadalhin ka sa ligtas na login page ng ${bank}.`,
    (bank: string) => `You will be taken to the secure login page of ${bank}.`,
  ],
  LINK_ACCOUNT: ['I-link ang account', 'Link account'],
  CREATE_CUSTOMER: ['Inihahanda ang pag-link…', 'Getting things ready…'],
  FETCH_BANK_PAGE: ['Binubuksan ang page ng bangko…', "Opening your bank's page…"],
  NOT_REGISTERED: ['Hindi naituloy. Subukan ulit.', "That didn't work. Please try again."],

  WHOSE_ACCOUNT: ['Kanino ang account?', 'Whose account is it?'],
  WHOSE_ACCOUNT_CONTENT: ['Ilagay ang pangalan na nasa bank account.', 'Enter the name that is on the bank account.'],
  FIRST_NAME_REQUIRED: ['Ilagay ang pangalan.', 'Enter the first name.'],
  LAST_NAME_REQUIRED: ['Ilagay ang apelyido.', 'Enter the last name.'],
  NAME_AGREEMENT: ['Sa pagpapatuloy, pumapayag ka sa', 'By going on you agree to the'],
  DATA_CONSENT_FORM: ['paggamit ng data mo', 'use of your data'],
  DATA_PRIVACY: ['Data privacy', 'Data privacy'],
  HOW_YOUR_DATA_IS_USED: ['Paano ginagamit ang data mo', 'How your data is used'],

  // The results of linking, unlinking and top-ups
  LINKED: [(bank: string) => `Naka-link na ang ${bank} mo`, (bank: string) => `Your ${bank} account is linked`],
  LINKED_FOR_TOP_UP: [
    `Magagamit mo na ito para mag-top up ng ${BrivoWallet}.`,
    `You can now use it to top up your ${BrivoWallet}.`,
  ],
  LINKED_FOR_PAYMENT: [`Magagamit mo na ito para magbayad ng ${Ledra}.`, `You can now use it to pay your ${Ledra}.`],
  TOP_UP_NOW: ['Mag-top up na', 'Top up now'],
  PAY_BILL: [`Magbayad ng ${Ledra} bill`, `Pay your ${Ledra} bill`],
  NOT_LINKED: ['Hindi na-link ang account', "The account wasn't linked"],
  NOT_LINKED_CONTENT: ['Subukan ulit, o pumili ng ibang bangko.', 'Try again, or choose another bank.'],
  CANT_LINK: ['Hindi muna ma-link ang bangkong ito', "This bank can't be linked for now"],
  CANT_LINK_CONTENT: ['Subukan ulit mamaya, o pumili ng ibang bangko.', 'Try again later, or choose another bank.'],
  BANK_LINKING_UNAVAILABLE_CONTENT: [
    'Paumanhin, hindi available ang top-up via linked bank account ngayon. Subukan ulit mamaya.',
    "Sorry, top-ups by linked bank account aren't available now. Please try again later.",
  ],
  FAILED_TO_CONNECT: [
    (bank: string) => `Hindi maabot ang ${bank || 'bangko'}`,
    (bank: string) => `${bank || 'The bank'} can't be reached`,
  ],
  BANK_SERVICE_UNAVAILABLE_CONTENT: [
    'Walang nagbago. Subukan ulit mamaya.',
    'Nothing has changed. Please try again later.',
  ],
  TOP_UP_FAILED: ['Hindi natuloy ang top-up', "The top-up didn't go through"],
  TOP_UP_FAILED_CONTENT: [
    'Walang pumasok sa wallet mo. Subukan ulit, o gumamit ng ibang paraan.',
    'Nothing has come into your wallet. Try again, or use another way.',
  ],
  OTHER_WAYS: ['Iba pang paraan', 'Other ways'],
  TOP_UP_CANCELLED: ['Hindi natapos ang top-up', "The top-up wasn't finished"],
  TOP_UP_CANCELLED_CONTENT: ['Walang pumasok sa wallet mo.', 'Nothing has come into your wallet.'],
  NOT_UNLINKED: ['Hindi naalis ang account', "The account wasn't unlinked"],
  NOT_UNLINKED_CONTENT: ['Naka-link pa rin ito. Subukan ulit mamaya.', 'It is still linked. Please try again later.'],

  // Linked accounts
  UNLINK_TITLE: ['Alisin ang account', 'Unlink an account'],
  UNLINK: [(bank: string) => `Alisin ang ${bank}?`, (bank: string) => `Unlink ${bank}?`],
  UNLINK_BANK_ACCOUNT_BTM_SHEET_CONTENT: [
    'Hindi mo na ito magagamit sa top-up at bayad hangga’t hindi mo ito inili-link ulit.',
    "You can't top up or pay with it until you link it again.",
  ],
  YES_UNLINK_ACCOUNT: ['Oo, alisin', 'Yes, unlink'],
  UNLINKING: ['Inaalis ang account…', 'Unlinking the account…'],
  UNLINKED: ['Naalis na ang account.', 'The account is unlinked.'],
  NO_LINKED_BANK_ACCOUNTS: ['Wala ka pang naka-link na account', 'You have no linked accounts yet'],
  LINK_YOUR_BANK_ACCOUNT: [
    'Mag-link ng bank account para mas mabilis mag-top up.',
    'Link a bank account to top up faster.',
  ],
  LINK_A_NEW_ACCOUNT: ['Mag-link ng account', 'Link an account'],
  ACCOUNTS_NOT_LOADED: ['Hindi makuha ang mga account mo.', "Your accounts couldn't be loaded."],

  // Lists of banks
  TOP_UP_WITH_BANK: ['Mag-top up sa bangko', 'Top up with a bank'],
  LINK_A_BANK_ACCOUNT: ['Mag-link ng bank account', 'Link a bank account'],
  LINKED_FOR_BILLS: [`Magbayad ng ${Ledra} bill diretso sa bangko.`, `Pay ${Ledra} bills straight from your bank.`],
  ONLINE_BANKS: ['Online banking', 'Online banking'],
  WITHIN_24_HOURS: ['Pumapasok sa loob ng 24 oras', 'Within 24 hours'],
  NO_ADDITIONAL_FEES: ['Walang dagdag na fee', 'No extra fees'],
  BANKS_NOT_LOADED: ['Hindi makuha ang mga bangko.', "The banks couldn't be loaded."],
  NO_BANKS: ['Walang bangko na ma-link ngayon.', 'There are no banks to link right now.'],

  // Paying from an account
  PAY_WITH: ['Saan kukunin ang bayad?', 'Pay from which account?'],
  PAY: [(amount: string) => `Magbayad ng ${amount}`, (amount: string) => `Pay ${amount}`],
  LINK_ANOTHER: ['Mag-link ng iba', 'Link another'],
  CHOOSE_A_BANK: ['Pumili ng bangko', 'Choose a bank'],
  CHOOSE_A_BANK_CONTENT: [
    'Mag-log in sa bangko mo para i-link ang account.',
    'Log in to your bank to link the account.',
  ],
});
