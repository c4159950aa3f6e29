import { createTexts } from '@/core/texts';

export const screenTexts = createTexts({
  MY_CARTS: ['Mga cart ko', 'My carts'],
  ORDER_HOME_NOTICE: ['Isa-isang iche-checkout ang bawat supplier.', 'Check out one supplier at a time.'],
  ORDER_HOME_NOTICE_MULTIPLE_CARTS: [
    'I-check ang supplier na iche-checkout mo ngayon.',
    'Tick the suppliers you want to check out now.',
  ],
  EMPTY_SUPPLIER_CART: ['Wala ka pang order sa supplier na ito.', 'You have nothing from this supplier in your cart.'],
  ADDED_TO_YOUR_ORDER: ['Nasa order mo na', 'Added to your order'],
  TOTAL_CASHBACK: ['Cashback', 'Cashback'],
  WILL_BE_PAID_IN_CASH: [
    (supplier: string) => `Sa cash mo babayaran ang order mo kay ${supplier}.`,
    (supplier: string) => `You will pay in cash for your order from ${supplier}.`,
  ],
  CHOOSE_A_SUPPLIER: ['Pumili ng supplier', 'Choose a supplier'],
  NET_TOTAL: ['Kabuuan', 'Net total'],
  ITEM_SMALL: ['item', 'item'],
  ITEMS_SMALL: ['items', 'items'],
  SUCCESSFULLY_ADDED_TO_YOUR_CART: ['ang nasa cart mo na.', 'added to your cart.'],
  NOT_DELIVERED_NOW: [
    'Hindi nagde-deliver sa iyo ngayon ang supplier ng mga ito.',
    "The supplier of these doesn't deliver to you now.",
  ],
  REMOVE_FROM_CART: ['Tanggalin sa cart', 'Remove from cart'],
  CARTS_NOT_LOADED: [
    'Hindi makuha ang mga supplier mo. Nandito pa ang laman ng cart mo.',
    "Your suppliers couldn't be loaded. What is in your cart is still there.",
  ],
});
