import { createTexts } from '@/core/texts';

/** Words of a supplier's shelf. */
export const texts = createTexts({
  searchIn: [(supplier: string) => `Maghanap sa ${supplier}`, (supplier: string) => `Search ${supplier}`],
  SHELF_NOT_LOADED: ['Hindi nakuha ang mga kategorya.', 'The categories could not be loaded.'],
  PRODUCTS_NOT_LOADED: ['Hindi nakuha ang mga produkto.', 'The products could not be loaded.'],
  NOTHING_HERE: [
    'Wala pang produkto dito. Tumingin muna sa ibang kategorya.',
    'There are no products here yet. Have a look at another category.',
  ],
  NO_CATEGORIES: ['Wala pang binebenta ang supplier na ito.', 'This supplier doesn’t sell anything yet.'],
  SORRY_NAG_RERESTOCK_PA_KAMI: ['Pasensya na, nire-restock pa ito.', 'Sorry, we are restocking these.'],
  ORDER_CART_BONUS_ITEMS: ['Umorder para sa Cart Bonus', 'Order for your Cart Bonus'],
  FULFILLED_AND_DELIVERED_BY: ['Inihanda at ihahatid ng', 'Fulfilled and delivered by'],
  MY_TOP_ITEMS_LINE_BREAK: ['Madalas\ni-order', 'My top\nitems'],

  // The bar at the foot
  QUICK_CHECKOUT_SUBTEXT: ['item sa cart', 'items in cart'],
  CHECKOUT: ['Mag-checkout', 'Checkout'],
});
