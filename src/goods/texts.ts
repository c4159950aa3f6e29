import { createTexts } from '@/core/texts';

export const texts = createTexts({
  ALREADY_IN_CART: ['Nasa cart mo na ito.', 'This is in your cart already.'],
  UNABLE_TO_ADD_TO_CART: ['Hindi ito mailagay sa cart ngayon.', "This can't be added to your cart right now."],
  takenOut: [
    (names: string) => `Tinanggal sa cart mo, dahil hindi ito mabibili ngayon: ${names}`,
    (names: string) => `Taken out of your cart, because it can't be ordered right now: ${names}`,
  ],
  /** Stands before the product that was added, as in "Pak! 2 box of noodles". */
  PAK: ['Pak!', 'Nice!'],
  WAS_ADDED_TO_YOUR_ORDER: ['Nasa order mo na', 'Added to your order'],
  SORRY_MAXIMUM_QUANTITY_FOR_ITEM: ['Pasensya na, hanggang dito lang ang puwede:', 'Sorry, the most you can order is'],
  CHOOSE_QUANTITY: ['Ilan ang idadagdag?', 'How many would you like?'],
  addFor: [(total: string) => `Idagdag · ${total}`, (total: string) => `Add · ${total}`],
  saveFor: [(total: string) => `I-save · ${total}`, (total: string) => `Save · ${total}`],
  belowMinimum: [
    (least: number) => `Hindi bababa sa ${least} ang puwedeng i-order.`,
    (least: number) => `Order at least ${least}.`,
  ],
});
