import { createTexts } from '@/core/texts';

export const lineTexts = createTexts({
  REMOVE_ITEM: [(name: string) => `Tanggalin ang ${name}`, (name: string) => `Remove ${name}`],
  SORRY_MAXIMUM_QUANTITY_FOR_ITEM: [
    'Pasensya na, ito lang ang puwedeng i-order nito:',
    'Sorry, the most you can order of this is',
  ],
  MIN_QTY_EDIT_CART_CHANGED: [
    'May item na kulang sa minimum nito. Dagdagan o tanggalin ito para maka-checkout.',
    'An item is below its minimum. Add more of it or remove it to check out.',
  ],
});
