import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { BrivoWallet } = productNames;

export const depositTexts = createTexts({
  SUBMIT_PROOF_OF_PAYMENT: ['Ipadala ang resibo', 'Send proof of payment'],
  OPEN_BANK_APP: ['Buksan ang BDO app', 'Open the BDO app'],
  STORE_USER_NAME: ['Username ng tindahan', 'Store username'],
  // The app adds this text to the store's name.
  STORE: [' Store', ' Store'],
  ACCOUNT_NAME: ['Pangalan ng account', 'Account name'],
  INSTRUCTIONS: ['Mga hakbang:', 'Instructions:'],
  COPIED: [(what: string) => `Nakopya ang ${what}`, (what: string) => `${what} copied`],
  TOP_UP_TOKARA_SMALL: [`Mag-top up ng ${BrivoWallet}`, `Top up your ${BrivoWallet}`],
  UNAVAILABLE: [(way: string) => `Hindi muna magagamit ang ${way}`, (way: string) => `${way} isn't available`],
  TRY_LATER: ['Subukan ulit mamaya, o gumamit ng ibang paraan.', 'Please try again later, or use another way.'],
  SA_IYONG_DELIVERY_DAY: [
    'Iabot ang cash sa rider sa araw ng delivery mo.',
    'Hand the cash to the rider on your delivery day.',
  ],
  WALANG_ADDITIONAL_FEES: ['Walang dagdag na fee.', 'There are no extra fees.'],
  REQUESTED: ['Na-request na', 'Requested'],
  WILL_SEND_PAYMENT_INSTRUCTIONS_AND_CODE: [
    'Ipapadala namin sa text kung paano at saan magbabayad.',
    'We will text you how and where to pay.',
  ],
  GO_TO_PAYMENT_INSTRUCTIONS: ['Tingnan kung paano magbayad', 'See how to pay'],
  OOPS: ['May nangyaring mali', 'Something went wrong'],
  ENCOUNTERED_AN_ERROR: ['Walang nabayaran. Subukan ulit.', 'Nothing was paid. Please try again.'],
});
