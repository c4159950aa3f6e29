import { createTexts } from '@/core/texts';

export const EmptyCart = createTexts({
  title: ['Wala pang laman ang cart mo', 'Your cart is empty'],
  message: [
    'Piliin ang paninda mo at ihahatid namin sa tindahan.',
    'Your cart is empty. Pick your goods, and we bring them to your store.',
  ],
});

export const MERCHANT_SELECTION_SECTION_HEADERS = createTexts({
  SUKI_SERVICES: ['Mga gamit sa tindahan', 'Store tools'],
});

const shortcuts = createTexts({
  MIRABO_PROMOS: ['Mirabo Promos', 'Mirabo Promos'],
  PAY_SUPPLIERS: ['Bayad sa supplier', 'Pay suppliers'],
});
export const miraboPromos = shortcuts.MIRABO_PROMOS;
export const payOutbound = shortcuts.PAY_SUPPLIERS;
