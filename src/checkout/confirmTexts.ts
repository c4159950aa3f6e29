import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

/** Texts of the screen where the owner checks an order. */
export const confirmTexts = createTexts({
  CHECK_ORDER: ['Tingnan ang order mo', 'Check your order'],
  EDIT_CART: ['Baguhin', 'Edit cart'],
  CHOOSE_DATE: ['Pumili ng petsa ng delivery', 'Choose a delivery date'],

  // Where the order goes
  YOUR_STORE: ['Tindahan mo', 'Your store'],
  ORDER_WILL_SHIPPED_TO_ADDRESS: ['Dito ihahatid ang order mo.', 'Your order goes to this address.'],

  // What is in the order
  ITEM: ['item', 'item'],
  ITEMS: ['items', 'items'],
  BUNDLES: ['Mga bundle', 'Bundles'],
  DELIVERY_DATE_ON: ['Delivery sa ', 'Delivery on '],
  MAX_CASHBACK: [(amount: string) => `Max cashback ${amount}`, (amount: string) => `Max cashback ${amount}`],
  MAX_DISCOUNT: [(amount: string) => `Max discount ${amount}`, (amount: string) => `Max discount ${amount}`],
  DISCOUNTS_AND_COINS: ['Mga bawas at coins mo', 'Your discounts and coins'],
  COINS_FOR_GOODS: ['Coins sa mga binili mo', 'Coins for your goods'],

  // The sums of the order
  SOMETHING: ['Halaga', 'Amount'],
  SUBTOTAL: ['Subtotal', 'Subtotal'],
  TAKEN_OFF: ['Nabawas na', 'Already taken off'],
  INCLUDED: [(fee: string) => `${fee}, kasama na`, (fee: string) => `${fee}, included`],
  PAY_WITH_COD: ['Cash on delivery', 'Cash on delivery'],
  PAY_WITH_TOKARA: [`Bayad sa ${productNames.Tokara}`, `Pay with ${productNames.Tokara}`],
  PAY_WITH_LEDRA: [`Bayad sa ${productNames.Ledra}`, `Pay with ${productNames.Ledra}`],

  // Shown if the cart is empty
  THE_CART_IS_EMPTY: ['Wala nang laman ang cart mo.', 'Your cart is empty.'],
  NO_PRODUCTS_TO_ORDER: ['Walang produktong maio-order.', 'There are no products to order.'],

  // Missing details of the store
  COMPLETE_DETAILS_MODAL_HEADER: ['Kumpletuhin ang detalye ng tindahan', 'Complete your store details'],
  COMPLETE_DETAILS_MODAL_SUBHEADER: [
    'Kailangan namin ito para maihatid ang order mo.',
    'We need them to deliver your order.',
  ],
  UPGRADE_ACCOUNT: ['Kumpletuhin', 'Complete details'],
});
