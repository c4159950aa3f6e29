import { createTexts } from '@/core/texts';

/** Texts of the list of products that a store orders most. */
export const texts = createTexts({
  TOP_ITEMS_NOT_LOADED: ['Hindi makuha ang mga madalas mong i-order.', 'Your top items couldn’t be loaded.'],
  NO_TOP_ITEMS_YET: ['Wala ka pang top items', 'No top items yet'],
  DITTO_LALABS: ['Lalabas dito ang mga madalas mong i-order.', 'What you order most will show here.'],
  ADD_MORE_ITEMS: ['Idagdag muna sa cart?', 'Add them to your cart?'],
  notAdded: [
    (count: number) => `May ${count} item kang pinili na wala pa sa cart.`,
    (count: number) => `You chose ${count} ${count === 1 ? 'item that isn’t' : 'items that aren’t'} in your cart yet.`,
  ],
  ITEMS_ADDED_TO_CART: ['item ang nasa cart na', 'items added to cart'],
  CHOSEN: ['item ang napili', 'chosen'],
});
