import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // One mission
  MISSION_TITLE: ['Mission', 'Mission'],
  YAY_YOU_WILL_GET: ['Ayos! Makukuha mo ang', 'Yay! You will get'],
  ADD: ['Magdagdag ng', 'Add'],
  MORE_TO_GET_CASHBACK: ['pa para sa cashback', 'more to get cashback'],
  STARTS: ['Simula', 'From'],
  WHAT_CAN_BE_WON: ['Mga puwedeng mapanalunan', 'What you can win'],

  // The bonus of a cart
  ORDER: ['Umorder ng', 'Order'],
  OF: ['na', 'of'],
  GET: ['Makakuha ng', 'Get'],
  YAY_TEXT: ['Ayos!', 'Yay!'],
  GET_YOUR: ['Makukuha mo ang', 'Get your'],
  CART_BONUS_TARGET_REACHED: ['Ngayon, makukuha mo ang cart bonus mo.', 'Now get your cart bonus.'],

  // The loyalty programme
  LOYALTY_STATUS: ['Loyalty status', 'Loyalty status'],
  KORVEL: ['Korvel', 'Korvel'],
  MISSION: ['mission', 'mission'],
  CONGRATS: ['Congrats!', 'Congrats!'],
  REREZIR: ['Rerezir', 'Rerezir'],
  UNLOCK: ['I-unlock ang', 'Unlock'],
  MISSIONS_WILL_REFRESH_ON: ['May bagong missions sa', 'Missions will refresh on'],
  BUMALIK_NEXT_MONTH_PARA_SA_MISSIONS: [
    'Bumalik sa susunod na buwan para sa bagong missions.',
    'Come back next month for new missions.',
  ],
  MISSIONS_NOT_LOADED: ['Hindi makuha ang missions.', 'The missions couldn’t be loaded.'],
  COMPLETE_MISSIONS_NA: ['Kumpletuhin ang missions mo', 'Complete your missions'],
  ABANGAN_MGA_SUSUNOD_NA_KORVEL_MISSIONS: [
    'Abangan ang mga susunod na Korvel missions',
    'Look out for the next Korvel missions',
  ],
  REREZIR_REWARDS: ['Rerezir rewards', 'Rerezir rewards'],
  GOLD_IS_INSURED: ['Insured ang mga Gold na tindahan', 'Gold stores are insured'],
  YOU_AND_YOUR_FAMILY: ['Ikaw at ang pamilya mo', 'You and your family'],
});
