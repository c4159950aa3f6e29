import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

/** Texts for the page that explains borrowing to a store that can't borrow yet. */
export const introductionTexts = createTexts({
  WHAT_IS_VUDARUR: [
    `*${Ledra}*: kumuha ng paninda ngayon, bayaran mamaya.`,
    `*${Ledra}*: get your stock now, pay for it later.`,
  ],
  ORDER_ON_CREDIT: ['Umorder kahit kulang ang cash', 'Order when you are short of cash'],
  ORDER_ON_CREDIT_TEXT: ['Ikaw ang pipili kung kailan mo babayaran.', 'You choose when to pay.'],
  PAY_OTHERS_ON_CREDIT: ['Magbayad din sa ibang supplier', 'Pay other suppliers, too'],
  PAY_OTHERS_ON_CREDIT_TEXT: ['I-scan lang ang QR Ph code nila.', 'Just scan their QR Ph code.'],
  SEE_SUPPLIERS: ['Mga supplier', 'Suppliers'],

  FEE_SHOWN: ['Makikita mo agad ang fee', 'You see the fee first'],
  FEE_SHOWN_TEXT: ['Nakasulat ito bago mo kumpirmahin ang order.', 'It is there before you confirm an order.'],
  ONE_BILL: ['Isang bill para sa lahat', 'One bill for everything'],
  ONE_BILL_TEXT: [
    'Nasa isang lugar ang utang mo at ang araw ng bayad.',
    'What you owe and when it is due stand in one place.',
  ],

  SIMPLE_REQUIREMENTS: ['Ano ang kailangan?', 'What do you need?'],
  VALID_ID: ['Isang valid ID', 'A valid ID'],
  STORE_PHOTO: ['Litrato ng tindahan mo', 'A photo of your store'],
  VALID_ID_TEXT: ['Para malaman namin kung sino ka.', 'So that we know who you are.'],
  STORE_PHOTO_TEXT: ['Kita ang harap at ang mga paninda.', 'It shows the front and your goods.'],
  STORE_LOCATION_TEXT: ['I-pin ito sa mapa.', 'Pin it on the map.'],
  STORE_LOCATION: ['Lokasyon ng tindahan mo', 'Where your store is'],

  QUOTE_STOCK: [
    'Hindi na ako nauubusan ng paninda tuwing petsa de peligro.',
    "I don't run out of stock before payday anymore.",
  ],
  QUOTE_BILL: ['Alam ko agad kung magkano at kailan ang bayad.', 'I know at once how much is due, and when.'],
  OWNER_IN: [(place: string) => `May-ari ng tindahan, ${place}`, (place: string) => `Store owner, ${place}`],
});
