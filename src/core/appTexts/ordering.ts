import { appStrings } from '@/core/appStrings';
import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

export const Pesos = appStrings.PESOS;

/** What a delivery that costs nothing shows in place of its fee. */
export const FREE_DELIVERY = appStrings.FREE_DELIVERY;

export const EmptyCart = createTexts({
  title: ['Wala pang laman ang cart mo', 'Your cart is empty'],
  message: [
    'Piliin ang paninda mo at ihahatid namin sa tindahan.',
    'Your cart is empty. Pick your goods, and we bring them to your store.',
  ],
});

export const PRODUCTS_SHELF = createTexts({ LOADING_MESSAGE: ['Kinukuha ang mga produkto…', 'Getting the products…'] });

export const PRODUCTS_CATALOG = createTexts({
  PRODUCTS_SHELF_EMPTY_MESSAGE1: ['Wala pang produkto dito', 'No products here yet'],
  PRODUCTS_SHELF_EMPTY_MESSAGE2: ['Tingnan muna ang ibang category.', 'Have a look at another category.'],
});

export const MERCHANT_SELECTION_SECTION_HEADERS = createTexts({
  SUKI_SERVICES: ['Mga gamit sa tindahan', 'Store tools'],
});

const shortcuts = createTexts({
  MIRABO_PROMOS: ['Mirabo Promos', 'Mirabo Promos'],
  PAY_SUPPLIERS: ['Bayad sa supplier', 'Pay suppliers'],
  LEDRA_LOADING_TEXT: [`Tinitingnan ang ${productNames.Ledra} mo…`, `Checking your ${productNames.Ledra}…`],
});
export const miraboPromos = shortcuts.MIRABO_PROMOS;
export const payOutbound = shortcuts.PAY_SUPPLIERS;
export const BILLERS = { SUPPLIERS: shortcuts.PAY_SUPPLIERS };
export const LEDRA_LOADING_TEXT = shortcuts.LEDRA_LOADING_TEXT;
