import { createTexts } from '@/core/texts';

/** Texts of one supplier's block in the cart. */
export const blockTexts = createTexts({
  ITEMS_AND_AMOUNT: [
    (count: number, amount: string) => `${count} ${count === 1 ? 'item' : 'items'} · ${amount}`,
    (count: number, amount: string) => `${count} ${count === 1 ? 'item' : 'items'} · ${amount}`,
  ],
  /** Covers the last picture if there are more products than pictures. `count` includes the product in that picture. */
  MORE_PRODUCTS: [(count: number) => `+ ${count}\npa`, (count: number) => `+ ${count}\nmore`],
  MISSING_FOR_MINIMUM: [
    (missing: string, minimum: string) => `Magdagdag pa ng ${missing} para maabot ang minimum na ${minimum}.`,
    (missing: string, minimum: string) => `Add ${missing} more to reach the ${minimum} minimum.`,
  ],
  DELIVERY: ['Delivery', 'Delivery'],
  PAYMENT: ['Bayad', 'Payment'],
  SELECT_SUPPLIER: [(name: string) => `Isama ang ${name} sa checkout`, (name: string) => `Check out ${name}`],
  EARLIEST_DELIVERY: ['Pinakamaagang delivery, ', 'Earliest delivery, '],
  GETTING_DATES: ['Kinukuha ang mga petsa…', 'Getting the dates…'],
  DATES_NOT_LOADED: ['Hindi makuha. Subukan ulit', "Couldn't load. Try again"],
  NO_DATES: ['Walang petsa ngayon', 'No dates now'],
  PAY_WITH: ['Bayad gamit ang', 'Pay with'],
});
