import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { BrivoWallet } = productNames;

/** Texts for the page that introduces the wallet. */
export const introductionTexts = createTexts({
  ALL_IN_ONE_TO_PAY: ['Isang pambayad sa lahat', 'One way to pay for everything'],
  PAY_FOR_ALL: ['Order, load, bills at suppliers: dito lahat.', 'Orders, load, bills and suppliers, all from here.'],
  RECEIVE_QRPH: ['Tumanggap ng bayad sa QR Ph', 'Get paid by QR Ph'],
  RECEIVE_PAYMENT: ['Pumapasok agad ang bayad ng suki mo.', 'What your customers pay arrives right away.'],
  CASHBACK_TO_WALLET: ['Dito pumapasok ang cashback', 'Your cashback comes here'],
  CASHBACK_AND_REWARDS: ['Magagamit mo ito sa susunod mong order.', 'Use it for your next order.'],
  MONITOR_CASHBACK: ['Kita mo ang bawat piso', 'See every peso'],
  NO_SELF_MONITORING: ['Nakalista ang lahat ng pumasok at lumabas.', 'All that came and went is listed for you.'],

  HOW_TO_USE_WALLET: [`Paano gamitin ang ${BrivoWallet}`, `How to use your ${BrivoWallet}`],
  WALLET_TOPUP_USING: ['Sa e-wallet, bangko, o cash sa rider.', 'By e-wallet, by bank, or with cash to the rider.'],
  RECEIVE_PAYMENTS_BY_QRPH: ['Tumanggap ng bayad', 'Get paid'],
  ACTIVATE_QRPH: ['Kunin ang libre mong QR Ph code.', 'Ask for your free QR Ph code.'],

  HAVE_ADDITIONAL_QUESTIONS: ['May tanong ka pa?', 'Any more questions?'],
  LEARN_MORE_ABOUT: ['Alamin pa ang tungkol sa', 'Learn more about'],
  LEARN_ABOUT: ['Tungkol sa', 'About'],
  OPEN_BRIVO_WALLET: [`Buksan ang ${BrivoWallet}`, `Open ${BrivoWallet}`],
});
