import { createTexts } from '@/core/texts';

/** Texts for the list of orders. */
export const historyTexts = createTexts({
  MY_ORDERS: ['Mga order ko', 'My orders'],
  GETTING_ORDER_LIST_PLEASE_WAIT: ['Kinukuha ang mga order mo…', 'Getting your orders…'],
  ORDERS_NOT_LOADED: ['Hindi makuha ang mga order mo.', "Your orders couldn't be loaded."],
  ORDERED_FROM: ['Order sa', 'Ordered from'],
  NO_STATUS: ['Walang status', 'No Status'],
  ORDER_NUMBER_CAPITAL: ['Numero ng order', 'Order number'],
  PAID: ['Binayaran', 'Paid'],
  UNPAID: ['Babayaran', 'To pay'],
  USING: ['sa', 'with'],
  AMOUNT_DUE_ON_DELIVERY: ['Cash sa rider', 'Cash to the rider'],
});
