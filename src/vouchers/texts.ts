import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // Tags of products
  BUNDLE: ['Bundle', 'Bundle'],
  SALE_ENDS_IN: ['Sale hanggang', 'Sale until'],
  CASH_BACK: ['cash back', 'cash back'],
  DISCOUNT_SMALL: ['discount', 'discount'],

  // Headings
  MISSIONS: ['Missions', 'Missions'],
  DEALS: ['deals', 'deals'],
  SUPER_DEALS: ['super deals', 'super deals'],
  BONVERA_VOUCHERS: ['Mga voucher', 'Vouchers'],
  SULIT_MISSIONS: ['Sulit missions', 'Missions worth your while'],
  SUPER_DEALS_FOR_YOU: ['Super deals para sa iyo', 'Super deals for you'],
  EVERY_DAY_DEALS: ['Deals araw-araw', 'Everyday deals'],
  EVERY_DAY_DEALS_SUB: ['Para sa bawat order mo', 'For each of your orders'],
  DEALS_FOR_YOU: ['Deals para sa iyo', 'Deals for you'],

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

  // Buttons of a voucher
  GO: ['Tara', 'Go'],
  GO_NOW: ['Tara na', 'Go now'],
  AVAILABLE: ['Puwede na', 'Available'],
  VIEW_PROMO: ['Tingnan ang promo', 'See the promo'],
  ORDER_MORE: ['Umorder pa', 'Order more'],
  ORDER_NA: ['Umorder na', 'Order now'],
  USE_DEAL: ['Gamitin ang deal', 'Use this deal'],
  USE_THIS_SUPER_DEALS: ['Gamitin ito', 'Use this super deal'],
  USE_NOW: ['Gamitin na', 'Use now'],
  APPLIED: ['Nagamit na', 'Applied'],
  VIEW_DEAL_PROGRESS: ['Tingnan kung ilan pa', 'See how far you are'],
  GET_OTHER_SUPER_DEALS: ['Kumuha ng iba pang super deals', 'Get other super deals'],
  VIEW_ALL_PRODUCTS: ['Tingnan lahat ng produkto', 'See all products'],

  // What a voucher says of itself
  MAX_DICOUNT_AMOUNT: ['Hanggang', 'At most'],
  UNLIMITED: ['Walang limit', 'No limit'],
  BESES: ['beses', 'times'],
  HURRY_USE_NOW: ['Gamitin na agad!', 'Hurry, use it now!'],
  KAKAUBOS_LANG: ['Kakaubos lang', 'Just ran out'],
  COMPLETED: ['Kumpleto na', 'Completed'],
  UNTIL: ['Hanggang', 'Until'],
  ORDER_FROM: ['Umorder mula', 'Order from'],
  HOW_TO_AVAIL: ['Paano makukuha', 'How to get it'],
  WHAT_YOU_WILL_GET: ['Ano ang makukuha mo', 'What you will get'],
});
