/*
 * Checks which state wins when several apply to one product: running out goes before being in the
 * cart, and the cart goes before a price change.
 */
import type { ProductRecord } from '@/contract/records/product';
import { getCardState } from './cardState';

const inStock: ProductRecord = { id: 'a', is_available: 1, isHide: '0', IsAvailableFromHidePromo: 1 };
const soldOut: ProductRecord = { ...inStock, is_available: 0 };

test.each([
  ['can be added while any pack is left, whichever goes first', [soldOut, inStock], {}, 'available'],
  ['is back later once none is left', [soldOut, soldOut], {}, 'outOfStock'],
  ['is back later also when it is in the cart', [soldOut], { isInCart: true }, 'outOfStock'],
  [
    'in the cart can be changed, though its price has moved',
    [inStock],
    { isInCart: true, hasPriceMovement: true },
    'inCart',
  ],
] as const)('a product %s', (_, variants, more, expected) => {
  // `more` is spread last, so a row names only the flags that differ from false.
  expect(getCardState({ variants, isInCart: false, hasPriceMovement: false, ...more })).toBe(expected);
});
