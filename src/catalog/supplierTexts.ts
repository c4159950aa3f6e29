import { createTexts } from '@/core/texts';

/** Texts of the list of suppliers, and of the first screen of an order. */
export const texts = createTexts({
  SEARCH_IN_ALL_SHOPS: ['Maghanap sa lahat ng supplier', 'Search all suppliers'],
  ORDER_FROM_ZT_MALL: ['Umorder sa', 'Order from'],
  ADD_MORE_ITEMS_AND_CHECKOUT: ['Magdagdag pa at mag-checkout', 'Add more and check out'],
  NEXT_DELIVERY: ['Darating', 'Next delivery'],
  BUY_AGAIN: ['Bilhin ulit', 'Buy again'],
  NO_SUPPLIERS: ['Wala pang supplier para sa lugar mo.', 'There are no suppliers for your area yet.'],
  SUPPLIERS_NOT_LOADED: ['Hindi makuha ang mga supplier.', 'The suppliers couldn’t be loaded.'],
  FEATURED_NOT_LOADED: ['Hindi makuha ang lahat ng produkto.', 'Not all products could be loaded.'],

  // The first screen of an order
  BUY_VUDARUR: ['Bumili ng paninda', 'Buy stock'],
  bonusMissing: [
    (missing: string, bonus: string) => `${missing} na lang para sa ${bonus} na Cart Bonus`,
    (missing: string, bonus: string) => `${missing} more for your ${bonus} Cart Bonus`,
  ],
  bonusReached: [
    (bonus: string) => `Abot mo na ang ${bonus} na Cart Bonus!`,
    (bonus: string) => `You reached your ${bonus} Cart Bonus!`,
  ],
  ADD_ORDERS: ['Magdagdag ng order', 'Add to your order'],
});
