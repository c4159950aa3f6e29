import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

/** A number and its noun, in the singular or the plural. */
const counted = (count: number, one: string, many: string) => `${count} ${count === 1 ? one : many}`;

export const challengeTexts = createTexts({
  // The start of the price challenge
  VL_CHALLENGE_TITLE: ['Tama ba ang presyo mo?', 'Is your price right?'],
  VL_CHALLENGE_TEXT: [
    'Ilagay ang presyo mo, at makikita mo kung magkano sa ibang tindahan ang',
    'Add your price, and see what other stores charge for',
  ],
  START: ['Simulan', 'Start'],
  VIEW_MORE_PRODUCTS: ['Tingnan ang iba pang produkto', 'See more products'],

  // Adding a price
  ADD_YOUR_PRICE: ['Ilagay ang presyo mo', 'Add your price'],
  VL_ADD_PRICE_SUB_TITLE: ['Magkano mo ito ibinebenta?', 'What do you sell it for?'],
  VL_ADD_PRICE_MESSAGE: [
    'Hindi makikita ng iba kung sa iyo ang presyong ito.',
    'Others won’t see that this price is yours.',
  ],
  VL_ADD_PRICE_ERROR_MESSAGE: ['Ilagay ang presyo na gaya ng 12 o 12.50.', 'Enter a price such as 12 or 12.50.'],

  // Prices in other stores
  YEHEY: ['Salamat!', 'Thank you!'],
  VIEW_BTM_SHEET_TITLE: [
    (count: number) => `${counted(count, 'tindahan', 'tindahan')} na ang nagbigay ng presyo`,
    (count: number) => `${counted(count, 'store has', 'stores have')} named a price`,
  ],
  VIEW_BTM_SHEET_MAX_PRICE_TEXT: ['Pinakamataas', 'Highest'],
  VIEW_BTM_SHEET_MIN_PRICE_TEXT: ['Pinakamababa', 'Lowest'],
  VIEW_BTM_SHEET_MEDIAN_PRICE_TEXT: ['Karaniwan', 'Usual'],
  EDIT_PRICE: ['Baguhin ang presyo mo', 'Change your price'],

  // The list of products
  VL_INSTRUCTION_TEXT: ['Ilagay ang presyo mo para makita ang sa iba.', 'Add your price to see what others charge.'],
  SEARCH_A_PRODUCT: ['Maghanap ng produkto', 'Search a product'],
  YOUR_PRICE_TEXT: ['Presyo mo', 'Your price'],
  OTHERS_PRICE_TEXT: ['Presyo ng iba', 'Others charge'],
  ADD_PRICE_TO_SEE_OTHERS: ['Presyuhan', 'Add price'],
  SEE_PRICES: ['Tingnan ang mga presyo', 'See the prices'],
  VL_EMPTY_ITEM_TITLE: ['Walang nakita', 'Nothing found'],
  VL_EMPTY_ITEM_DESC: ['Subukan ang ibang pangalan ng produkto.', 'Try another name of the product.'],

  // The challenge of the week
  WEEKLY_CHALLENGE: ['Challenge ngayong linggo', "This week's challenge"],
  VL_HOME_DESC: ['Lagyan ng presyo ang lahat para sa premyo.', 'Price them all for a reward.'],
  PLAY_NOW: ['Sumali', 'Play now'],
  NO_WEEK: ['Wala pang challenge ngayong linggo.', 'There is no challenge this week yet.'],
  WEEKLY_CHALLENGE_DESC: [
    'Magkano mo ibinebenta ang mga ito? May premyo sa dulo.',
    'What do you sell these for? There is a reward at the end.',
  ],
  NEXT_ITEM: ['Susunod na produkto', 'Next product'],
  VIEW_MY_REWARD: ['Tingnan ang premyo ko', 'See my reward'],
  ALL_PRICED: ['Kumpleto na ang linggong ito!', 'This week is complete!'],
  WEEK_IS_OVER: [
    'Tapos na ang nakaraang linggo. Bago na ang mga produkto.',
    'Last week is over. Here are new products.',
  ],
  LOOKING_FOR_REWARD: ['Kinukuha ang premyo mo…', 'Getting your reward…'],

  // The reward of the week
  CONGRATULATIONS: ['Panalo ka!', 'Congratulations!'],
  NAKAPANAL_KA_NG: ['Nanalo ka ng', 'You have won'],
  TOKARA_EXCLAMATION: [`piso sa ${productNames.Tokara} mo!`, `pesos in your ${productNames.Tokara}!`],
  SHARE_ON_FACEBOOK: ['I-share sa Facebook', 'Share on Facebook'],
  I_JUST_WON: ['Nanalo ako ng', 'I just won'],
  TOKARA_BY_PLAYING_VALURO: ['piso sa price challenge!', 'pesos in the price challenge!'],
  NO_REWARD_BTM_SHEET_TITLE: ['Walang premyo ngayon', 'No reward this time'],
  NO_REWARD_BTM_SHEET_DESC: ['Sumali ulit sa susunod na linggo.', 'Try again next week.'],
});
