import { createTexts } from '@/core/texts';

/** Texts for ordering the same products again. */
export const againTexts = createTexts({
  ORDER_AGAIN: ['Umorder ulit', 'Order again'],
  PREVIOUSLY_ORDERED: ['Inorder mo dati', 'Previously ordered'],
  NO_PRODUCTS: ['Wala nang mabibili ngayon sa mga inorder mo.', 'Nothing of this order can be bought right now.'],
  PRODUCTS_NOT_LOADED: ['Hindi makuha ang mga inorder mo.', "What you ordered couldn't be loaded."],
  HINDI_PA_NA_ADD_TO_CART_ANG_ITEMS: ['Wala pa sa cart ang mga ito', "These aren't in your cart yet"],
  SURE_THAT_ITEMS_NOT_ADDED_TO_CART: [
    'Mawawala ang mga pinili mo kapag umalis ka rito.',
    'What you have chosen here is lost when you leave.',
  ],
});
