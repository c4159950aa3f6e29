import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // Tags of products
  BUNDLE: ['Bundle', 'Bundle'],
  SALE_ENDS_IN: ['Sale hanggang', 'Sale until'],
  CASH_BACK: ['cash back', 'cash back'],
  DISCOUNT_SMALL: ['discount', 'discount'],

  // Headings
  SUPER_DEALS: ['super deals', 'super deals'],
  SULIT_MISSIONS: ['Sulit missions', 'Missions worth your while'],
  SUPER_DEALS_FOR_YOU: ['Super deals para sa iyo', 'Super deals for you'],
  EVERY_DAY_DEALS: ['Deals araw-araw', 'Everyday deals'],
  DEALS_FOR_YOU: ['Deals para sa iyo', 'Deals for you'],

  // Lists of deals
  TAP_A_DEAL: ['Pindutin ang deal para malaman kung paano.', 'Tap a deal to see how to get it.'],
  DEALS_NOT_LOADED: ['Hindi makuha ang mga deal.', 'The deals couldn’t be loaded.'],
  ORDER_WITHOUT_DEALS: [
    'Hindi makuha ang mga deal mo. Baka mas mura ang order na ito kapag nakuha na.',
    'Your deals couldn’t be loaded. With them, this order may cost less.',
  ],
  APPLY_PROMO: ['Gamitin sa order', 'Use for this order'],
  ORDER_WITHOUT_DEAL: ['Magpatuloy nang walang deal', 'Go on without a deal'],
  ONE_DEAL: ['Isang deal lang ang magagamit sa bawat order.', 'Each order can have one deal.'],
  CHOOSE_A_DEAL: ['Pumili ng deal', 'Choose a deal'],
  AVAILABLE_PROMOS: ['Mga puwede pang promo', 'Deals still to be had'],
  AVAILABLE_PROMO_BTM_SHEET_HEADER: ['Magdagdag pa sa cart para makuha ang mga ito.', 'Add to your cart to get these.'],
  HUWAG_KALIMUTAN: ['Huwag kalimutan', 'Don’t forget'],
  MAKAKAMURA_DAHIL_SA_SUPER_DEALS: ['Makakamura ka sa mga super deal na ito', 'You can save with these super deals'],
  IPAGPATULOY_ANG_ORDER: ['Ipagpatuloy ang order', 'Go on with the order'],
  NO_MORE_DEALS: ['Wala nang ibang deal ngayon.', 'There are no more deals now.'],

  MORE_SUPER_DEALS: ['Iba pang super deals', 'More super deals'],
  MY_SUPER_DEALS: ['Super deals ko', 'My super deals'],

  // The details of a deal
  DEAL: ['Deal', 'Deal'],
  DEAL_HAS_ENDED: ['Tapos na ang deal na ito.', 'This deal has ended.'],
  DEAL_NOT_LOADED: ['Hindi makuha ang deal.', 'The deal couldn’t be loaded.'],
  SEE_ALL_DEALS: ['Tingnan lahat ng deal', 'See all deals'],
  INVALID_LINK_TO_PROMO: ['Hindi mabuksan ang link ng deal.', 'The deal’s link can’t be opened.'],

  // The goal of the next order
  asCashback: [(value: string) => `${value} cashback`, (value: string) => `${value} cashback`],
  asDiscount: [(value: string) => `${value} discount`, (value: string) => `${value} off`],
  missionMissing: [(amount: string) => `${amount} pa`, (amount: string) => `${amount} more`],
  missionFor: [(reward: string) => `para sa ${reward}`, (reward: string) => `for ${reward}`],
  missionMet: [(reward: string) => `Abot mo na ang ${reward}!`, (reward: string) => `You have reached ${reward}!`],
  missionProgress: [
    (amount: string, target: string) => `${amount} ng ${target}`,
    (amount: string, target: string) => `${amount} of ${target}`,
  ],

  upTo: [(most: string) => ` (hanggang ${most})`, (most: string) => ` (up to ${most})`],
  // Text between asterisks is bold
  deliveryGoal: [
    (missing: string, target: string, cashback: string) =>
      `Umorder pa ng *${missing}* para sa *LIBRENG delivery!* Pag naka-*${target}*, may *${cashback} cashback* pa!`,
    (missing: string, target: string, cashback: string) =>
      `Order *${missing}* more for *FREE delivery!* At *${target}*, you also get *${cashback} cashback!*`,
  ],
  deliveryIsFree: [
    (missing: string, cashback: string) =>
      `*LIBRE na ang delivery!* Umorder pa ng *${missing}* para sa *${cashback} cashback!*`,
    (missing: string, cashback: string) => `*Delivery is FREE!* Order *${missing}* more to get *${cashback} cashback!*`,
  ],
  deliveryGoalMet: [
    (cashback: string) => `*Ayos! May LIBRENG delivery at ${cashback} cashback ka!*`,
    (cashback: string) => `*Yay! You’ll get FREE delivery and ${cashback} cashback!*`,
  ],

  // The progress towards a reward
  YOU_CAN_DO_MORE: [(amount: string) => `${amount} pa!`, (amount: string) => `${amount} more!`],
  moreOf: [
    (missing: string, goods: string) => `${missing} pa, ${goods}`,
    (missing, goods) => `${missing} more, ${goods}`,
  ],
  YAY_YOU_WILL_GET: ['Ayos! Makukuha mo ang', 'Yay! You will get'],
  YAY_YOU_WILL_GET_A_CASH_BACK: ['Ayos! May cashback ka.', 'Yay! You will get cashback.'],
  YAY_YOU_WILL_GET_A_DISCOUNT: ['Ayos! May discount ka.', 'Yay! You will get a discount.'],
  ORDER: ['Umorder ng', 'Order'],
  TO_GET: ['para sa', 'to get'],
  ADD_SMALL: ['Magdagdag ng', 'Add'],
  MORE_TO_GET: ['pa para sa', 'more to get'],
  differentCategories: [(count: number) => `${count} different categories`, (count) => `${count} different categories`],
  differentItems: [(count: number) => `${count} different items`, (count) => `${count} different items`],
  pieces: [(count: number) => `${count} piraso`, (count) => (count === 1 ? '1 piece' : `${count} pieces`)],
  products: [(count: number) => `${count} produkto`, (count) => (count === 1 ? '1 product' : `${count} products`)],
  categories: [
    (count: number) => `${count} kategorya`,
    (count) => (count === 1 ? '1 category' : `${count} categories`),
  ],
  inCoins: ['sa coins', 'in coins'],
  off: ['off', 'off'],

  // Buttons of a voucher
  GO: ['Tara', 'Go'],
  AVAILABLE: ['Puwede na', 'Available'],
  VIEW_PROMO: ['Tingnan', 'See the promo'],
  ORDER_MORE: ['Umorder pa', 'Order more'],
  VIEW_DEAL_PROGRESS: ['Tingnan kung ilan pa', 'See how far you are'],
  GET_OTHER_SUPER_DEALS: ['Kumuha ng iba pang super deals', 'Get other super deals'],
  VIEW_ALL_PRODUCTS: ['Tingnan lahat ng produkto', 'See all products'],

  // Products that help to reach a deal
  ADD_FOR_DEAL: ['Idagdag para maabot ang deal', 'Add to reach this deal'],
  ADD_MORE_GOODS: ['Idagdag pa sa order mo', 'Add more to your order'],
  FULL_ITEM_ADDED_TO_CART_: ['item ang nasa cart na', 'item added to cart'],
  FULL_ITEMS_ADDED_TO_CART: ['item ang nasa cart na', 'items added to cart'],

  // The state of a voucher
  COMPLETED: ['Kumpleto na', 'Completed'],
  VALID_TILL: ['Hanggang', 'Valid till'],
  UNTIL: ['Hanggang', 'Until'],
  ORDER_FROM: ['Umorder mula', 'Order from'],
  HOW_TO_AVAIL: ['Paano makukuha', 'How to get it'],
  WHAT_YOU_WILL_GET: ['Ano ang makukuha mo', 'What you will get'],
});
