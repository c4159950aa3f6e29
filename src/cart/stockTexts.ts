import { createTexts } from '@/core/texts';

export const stockTexts = createTexts({
  NO_PRODUCTS_IN_CART_TO_CHECK_OUT: ['Wala pang laman ang cart na ito.', 'This cart is still empty.'],
  UNAUTHORIZED_MISSING_CREDENTIALS: [
    'Hindi namin makita kung aling tindahan ito. Mag-sign in ulit.',
    "We can't tell which store this is. Please sign in again.",
  ],
  UNAUTHORIZED_OOS_CHECKER: [
    'Hindi matingnan kung may stock pa ang order mo. Subukan ulit.',
    "We couldn't check the stock for your order. Please try again.",
  ],
  BELOW_MINIMUM: [
    'Kulang na sa minimum order ang nasa cart. Magdagdag muna.',
    'Your cart is below the minimum order now. Add more to check out.',
  ],
  HALA_KAKAUBOS_LANG: ['Hala, kakaubos lang', 'Oh no, just sold out'],
  DON_NOT_WORRY_WE_WILL_FIND_A_WAY: [
    'Huwag mag-alala. Ituloy nang wala ang mga ito, o pumili ng iba.',
    "Don't worry. Go on without these, or pick others.",
  ],
  PROCEED_TO_CHECK_OUT: ['Ituloy ang checkout', 'Proceed to checkout'],
  PALITAN_ANG_ITEMS: ['Palitan ang items', 'Replace the items'],
});
