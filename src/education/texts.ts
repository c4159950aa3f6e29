import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // What the app is good for
  EDUCATIONAL_SCREEN_1_TITLE: ['Ito ang magagawa mo dito', 'What you can do here'],
  EDUCATIONAL_SCREEN_1_DESC_1: ['Umorder ng paninda sa presyong pang-negosyo', 'Order your stock at wholesale prices'],
  EDUCATIONAL_SCREEN_1_DESC_2: ['Magbenta ng load at tumanggap ng bayad sa bills', 'Sell load and take bill payments'],
  REBATES_AND_DISCOUNTS: ['Makakuha ng rebate at discount', 'Get rebates and discounts'],
  EDUCATIONAL_SCREEN_1_DESC_4: ['Umorder ngayon, bayaran mamaya gamit ang', 'Order now and pay later with'],
  ORDERING_IN_SHORT: [
    'Umorder ng paninda dito. Dadalhin namin ito sa tindahan mo.',
    'Order your stock here. We bring it to your store.',
  ],

  // How ordering works
  ONLY_FIVE_STEPS: ['Limang hakbang lang', 'Only five steps'],
  EDUCATIONAL_SCREEN_2_TITLE: ['Paano mag-order', 'How to order'],
  STEP_1_CAPITAL: ['Hakbang 1', 'Step 1'],
  STEP_2_CAPITAL: ['Hakbang 2', 'Step 2'],
  STEP_3_CAPITAL: ['Hakbang 3', 'Step 3'],
  STEP_4_CAPITAL: ['Hakbang 4', 'Step 4'],
  STEP_5_CAPITAL: ['Hakbang 5', 'Step 5'],
  EDUCATIONAL_SCREEN_2_SUB_DESC_1: ['Pumili ng mga paninda', 'Choose your products'],
  EDUCATIONAL_SCREEN_2_SUB_DESC_2: ['Tingnan ang cart mo', 'Check your cart'],
  EDUCATIONAL_SCREEN_2_SUB_DESC_3: ['Piliin kung paano magbabayad', 'Choose how to pay'],
  EDUCATIONAL_SCREEN_2_SUB_DESC_4: ['Piliin ang araw ng delivery', 'Choose the day of delivery'],
  EDUCATIONAL_SCREEN_2_SUB_DESC_5: ['Hintayin ang order sa tindahan', 'Receive it at your store'],
  START_SHOPPING: ['Magpatuloy', 'Continue'],

  // What to do first
  ESERV: ['E-services', 'E-services'],
  WHAT_DO_YOU_WANT_TO_DO: ['Ano ang gusto mong unahin?', 'What do you want to do first?'],
  SELL_LOAD_AND_PAY_BILLS: ['Magbenta ng load at magbayad ng bills', 'Sell load and pay bills'],
  BIG_CASHBACK_NO_FEE: ['Malaking cashback, walang fee', 'Big cashback, no fee'],
  GET_A_LOAN: ['Umutang', 'Get a loan'],
  EXTRA_PUHUNAN_LOWER_FEE: ['Dagdag na puhunan, mas mababang fee', 'Extra capital, lower fee'],
  YOU_STILL_HAVE_EVERYTHING_LATER: ['Magagamit mo pa rin ang lahat mamaya.', 'You can still use everything later.'],

  // Stands before the store's billing days
  EVERY: ['tuwing ', 'every '],
});
