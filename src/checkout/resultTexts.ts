import { createTexts } from '@/core/texts';

/** Texts of orders that failed, or whose result isn't known. */
export const resultTexts = createTexts({
  ORDER_NOT_SUCCESSFUL: ['Hindi natuloy ang order mo', "Your order didn't go through"],
  PASENSYA_NA_NAGKAROON_NG_ERROR: [
    'Pasensya na! Nagkaroon ng error sa pag-order mo. Subukang mag-order ulit, o i-report ito.',
    'Sorry! There was an error in placing your order. Try ordering again or report an issue.',
  ],
  NOTHING_PAID: [
    'Wala kang nabayaran. Nasa cart mo pa ang mga item.',
    "You haven't paid anything. Your items are still in your cart.",
  ],
  ORDER_AGAIN: ['Umorder ulit', 'Order again'],
  TRY_CARD_AGAIN: ['Subukan ulit ang card', 'Try the card again'],
  EDIT_CART: ['Baguhin ang cart', 'Change my cart'],
  PAY_IN_ANOTHER_WAY: ['Magbayad sa ibang paraan', 'Pay in another way'],

  // The bank hasn't decided about the card yet
  CARD_NOT_CONFIRMED: ['Hindi pa sigurado ang bayad sa card mo', "Your card isn't confirmed yet"],
  WAIT_OR_PAY: [
    'Kung inaprubahan mo na ito sa bangko, hintayin mo muna. Kung hindi pa, magbayad sa ibang paraan.',
    'If you have approved it at your bank, please wait. If not, pay in another way.',
  ],

  // The service has received the order after all
  ORDER_RECEIVED: ['Natanggap na ang order mo', 'Your order is in'],
  ORDER_SUCCESS_DESC1: ['Kinukumpirma na ito ng supplier.', 'Your supplier is confirming it.'],
  ORDER_SUCCESS_DESC2: ['Makikita mo ito sa mga order mo.', 'You find it among your orders.'],
  GO_TO_MY_ORDERS: ['Tingnan ang mga order ko', 'Go to my orders'],

  // The service hasn't answered
  ORDER_NOT_SENT: ['Hindi naipadala ang order mo', "Your order wasn't sent"],
  NO_CONNECTION: ['Walang koneksyon.', 'There is no connection.'],
  ORDER_NOT_KNOWN: ['Hindi pa sigurado ang order mo', "We don't know yet if your order was placed"],
  LOOKED_UP_FIRST: [
    'Naputol ang koneksyon. Subukan ulit: hahanapin muna namin ang order mo, kaya hindi ka magbabayad nang doble.',
    'The connection broke off. Try again: we look for your order first, so you never pay twice.',
  ],
});
