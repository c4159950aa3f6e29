import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { BrivoWallet } = productNames;

/** Of top-ups that are paid as a deposit. */
export const depositTexts = createTexts({
  SUBMIT_PROOF_OF_PAYMENT: ['Ipadala ang resibo', 'Send proof of payment'],
  OPEN_BANK_APP: ['Buksan ang BDO app', 'Open the BDO app'],
  STORE_USER_NAME: ['Username ng tindahan', 'Store username'],
  STORE_NAME: ['Pangalan ng tindahan', 'Store name'],
  ACCOUNT_NAME: ['Pangalan ng account', 'Account name'],
  ACCOUNT_NUMBER: ['Account number', 'Account number'],
  REFERENCE_NO: ['Reference number', 'Reference number'],
  INSTRUCTIONS: ['Mga hakbang:', 'Instructions:'],
  COPY: ['Kopyahin', 'Copy'],
  COPIED: [(what: string) => `Nakopya ang ${what}`, (what: string) => `${what} copied`],
  TOP_UP_TOKARA: [`Mag-top up ng ${BrivoWallet}`, `Top up your ${BrivoWallet}`],
  UNAVAILABLE: [(way: string) => `Hindi muna magagamit ang ${way}`, (way: string) => `${way} isn't available`],
  TRY_LATER: ['Subukan ulit mamaya, o gumamit ng ibang paraan.', 'Please try again later, or use another way.'],
  ON_DELIVERY_DAY: [
    'Iabot ang cash sa rider sa araw ng delivery mo.',
    'Hand the cash to the rider on your delivery day.',
  ],
  NO_FEES: ['Walang dagdag na fee.', 'There are no extra fees.'],
});
