import { LEDRA_REBRANDING } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = LEDRA_REBRANDING;

/** Texts for the pages that explain store credit, and for its terms. */
export const onboardingTexts = createTexts({
  ACTIVATE_LEDRA_VUDARUR: [`Buksan ang ${Ledra} Vudarur`, `Activate ${Ledra} Vudarur`],
  ACTIVATE_LEDRA_NOW: [`Buksan ang ${Ledra}`, `Activate ${Ledra}`],
  LEDRA_BUY_NOW_PAY_LATER: ['Umorder ngayon, bayaran mamaya', 'Buy now, pay later'],
  LEARN_ABOUT: ['Alamin ang', 'Learn about'],
  APPLY_FOR_LEDRA: [`Mag-apply sa ${Ledra}`, `Apply for ${Ledra}`],
  ORDER_MORE_TO_UNLOCK_LEDRA: [`Umorder pa para mabuksan ang ${Ledra}`, `Order more to unlock ${Ledra}`],

  WHAT_IS_LEDRA: [`Ano ang *${Ledra}*?`, `What is *${Ledra}*?`],
  EXTRA_FUND_TO_PAY: ['Dagdag na pambili ng paninda, load at bills.', 'Extra money for stock, load and bills.'],
  NO_LOCK_FOR_CAPITAL: ['Hindi natutulog ang puhunan mo sa paninda.', 'Your own money stays free for other things.'],
  CONVENIENT_PAYMENT_METHODS: [
    'Bayaran ito gamit ang wallet o bangko mo.',
    'Pay it back from your wallet or your bank.',
  ],
  PAY_ON_TIME: ['Magbayad sa oras para tuloy-tuloy ang credit mo.', 'Pay on time, and you can go on using it.'],

  LOAN_DETAILS: ['Tungkol sa utang', 'About the loan'],
  CREDIT_LIMIT: ['Credit limit', 'Credit limit'],
  UP_TO_50000: ['Hanggang ₱50,000', 'Up to ₱50,000'],
  REPAYMENT_TERMS: ['Kailan babayaran', 'To be paid back'],
  SEVEN_OR_14_DAYS: ['Sa loob ng 7 o 14 na araw', 'Within 7 or 14 days'],
  TWO_9_9_FOR_7_DAYS: ['2.99% para sa 7 araw', '2.99% for 7 days'],
  DISBURSEMENT: ['Paano natatanggap', 'How you get it'],
  PAY_DIRECTLY_TO_SUPPLIERS_VIA_QR_PH: [
    'Diretso sa supplier, sa app o QR Ph',
    'Paid to your suppliers, in the app or by QR Ph',
  ],

  MORE_GOODS: ['Mas maraming paninda', 'More goods to sell'],
  MORE_GOODS_TEXT: ['Umorder nang buo kahit hindi pa benta ang huli.', 'Order in full before the last order is sold.'],
  NO_COLLATERAL: ['Walang kolateral', 'No collateral'],
  NO_COLLATERAL_TEXT: ['Tindahan mo at ang mga order mo ang batayan.', 'Your store and its orders are enough.'],

  HOW_IT_WORKS: ['Paano ito gumagana?', 'How does it work?'],
  STEP_ORDER: ['Umorder', 'Order'],
  STEP_ORDER_TEXT: [`Piliin ang ${Ledra} sa pagbabayad.`, `Choose ${Ledra} when you pay.`],
  STEP_SELL: ['Magbenta', 'Sell'],
  STEP_SELL_TEXT: ['Nasa tindahan mo na ang paninda.', 'The goods are in your store already.'],
  STEP_PAY: ['Bayaran ang bill', 'Pay the bill'],
  STEP_PAY_TEXT: ['Nakasulat sa app kung magkano at kailan.', 'The app tells you how much, and when.'],

  HOW_TO_USE: [`Paano gamitin ang ${Ledra}`, `How to use ${Ledra}`],
  USE_CHOOSE: [`Piliin ang ${Ledra} sa pagbabayad`, `Choose ${Ledra} when you pay`],
  USE_CHOOSE_TEXT: ['Sa order, load, bills o supplier.', 'For an order, load, bills or a supplier.'],
  USE_PAY: ['Bayaran ang bill mo', 'Pay your bill'],
  USE_PAY_TEXT: ['Bayaran ito', 'It is due'],

  HOW_TO_GET: [`Paano makakuha ng ${Ledra}`, `How to get ${Ledra}`],
  GET_ORDER: ['Umorder nang madalas', 'Order often'],
  GET_ORDER_TEXT: ['Nakikita namin kung gaano kabilis ang benta mo.', 'We see how well your store sells.'],
  GET_PROFILE: ['Kumpletuhin ang requirements', 'Complete the requirements'],
  GET_PROFILE_TEXT: ['ID, litrato at lokasyon ng tindahan.', 'Your ID, and a photo and the place of your store.'],

  QUOTE_LOAD: ['Hindi na ako tumatanggi kapag may nagpapa-load.', 'I never have to turn away a customer for load.'],
  QUOTE_FIESTA: ['Noong fiesta, doble ang naibenta ko.', 'During the fiesta I sold twice as much.'],
  OWNER_IN: [(place: string) => `May-ari ng tindahan, ${place}`, (place: string) => `Store owner, ${place}`],

  HAVE_ADDITIONAL_QUESTIONS: ['May tanong ka pa?', 'More questions?'],
  LEARN_MORE_ABOUT: ['Alamin pa ang tungkol sa', 'Learn more about'],
  CALL_LEDRA_HOTLINE: ['Tumawag sa hotline', 'Call the hotline'],

  // Requirements
  COMLETE_REQUIREMENTS_LEDRA_HEADER: ['Kumpletuhin ang requirements', 'Complete your requirements'],
  COMLETE_REQUIREMENTS_LEDRA_SUBHEADER: [
    `Kailangan pa namin ng ilang detalye bago mabuksan ang ${Ledra} mo.`,
    `We still need some details before you can use ${Ledra}.`,
  ],
  COMPLETE_REQUIREMENTS: ['Kumpletuhin na', 'Complete them'],
  LEDRA_REQUIREMENTS_SUBMITTED_HEADER: ['Natanggap na namin ang lahat', 'We have received everything'],
  LEDRA_REQUIREMENTS_SUBMITTED_SUBHEADER: [
    'Tinitingnan pa namin ito. Sasabihan ka namin sa app kapag tapos na.',
    'We are still looking at it. The app will tell you when we are done.',
  ],
  REVIEW_APPLICATION: ['Tingnan ang ipinadala', 'See what you sent'],

  // Terms
  LEDRA_USER_AGREEMENT_TITLE: ['Kasunduan sa paggamit', 'User agreement'],
  LEDRA_USER_AGREEMENT_SUBTITLE: ['Sumasang-ayon ako sa', 'I agree to the'],
  AT: [' at sa ', ' and the '],
  AGREE_AND_CONTINUE: ['Sumasang-ayon ako', 'Agree and continue'],
  GO_BACK_TO_AGREE: ['Bumalik para sumang-ayon', 'Go back to agree'],
  TERMS_NOT_LOADED: ['Hindi mabuksan ang mga tuntunin.', "Couldn't open the terms."],
});
