import { createTexts } from '@/core/texts';

export const texts = createTexts({
  PRODUCT_NOT_LOADED: ['Hindi makuha ang produkto.', 'The product couldn’t be loaded.'],
  NOT_SOLD_ANY_MORE: [
    'Hindi na ibinebenta ang produktong ito. Maghanap ng iba.',
    "This product isn't sold any more. Search for another one.",
  ],
  ILAND_ANG_GUSTO_MONG_I_ORDER: ['Ilan ang gusto mong i-order?', 'How many do you want to order?'],
  chosen: [(count: number) => `${count} item`, (count: number) => `${count} ${count === 1 ? 'item' : 'items'}`],
});
