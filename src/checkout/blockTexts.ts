import { createTexts } from '@/core/texts';

/** Texts of one supplier's block in the cart. */
export const blockTexts = createTexts({
  ITEMS_AND_AMOUNT: [
    (count: number, amount: string) => `${count} ${count === 1 ? 'item' : 'items'} · ${amount}`,
    (count: number, amount: string) => `${count} ${count === 1 ? 'item' : 'items'} · ${amount}`,
  ],
  /** On the last picture, over those that aren't shown. */
  MORE_PRODUCTS: [(count: number) => `+ ${count}\npa`, (count: number) => `+ ${count}\nmore`],
  MISSING_FOR_MINIMUM: [
    (missing: string, minimum: string) => `Magdagdag pa ng ${missing} para maabot ang minimum na ${minimum}.`,
    (missing: string, minimum: string) => `Add ${missing} more to reach the ${minimum} minimum.`,
  ],
  ADD_ITEMS: ['Magdagdag', 'Add items'],
});
