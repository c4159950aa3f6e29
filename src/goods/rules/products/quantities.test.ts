/*
 * Checks how the quantity of a pack changes by steps, by typing, and by combining the owner's
 * choices with the cart.
 */
import type { ProductRecord } from '@/contract/records/product';
import { changedQuantity, typedQuantity, withChosenQuantities } from './quantities';

const pack = (fields: Partial<ProductRecord>): ProductRecord => ({ id: 'box', ...fields });

// With a minimum of 6, one step goes from 0 straight to 6, and one step down from 6 gives 0. The
// maximum of 10 doesn't limit steps here.
test.each([
  [6, 0, 'add', 6],
  [6, 6, 'add', 7],
  [6, 7, 'minus', 6],
  [6, 6, 'minus', 0],
  [undefined, 0, 'add', 1],
  [1, 0, 'minus', 0],
  [1, 10, 'add', 11],
  [1, 3, 8, 8],
  [1, 3, Number.NaN, 3],
] as const)('with a minimum of %s, %s changed by %s becomes %s', (min_qty, quantity, change, expected) => {
  expect(changedQuantity(pack({ min_qty, max_qty: 10, quantity }), change)).toBe(expected);
});

test.each([
  ['25', 10],
  ['4', 4],
  ['0', 0],
  ['-3', 0],
  ['milk', 0],
  ['2.5', 7],
])('a typed %s makes 7 pieces %s', (typed, expected) => {
  expect(typedQuantity(pack({ max_qty: 10, quantity: 7 }), typed)).toBe(expected);
});

// The box stays at 0 although the cart has 5, because a chosen 0 counts as a choice. The case is
// in neither record and gets 0.
test('packs have their quantity in the cart until the owner sets one, and only changed packs are new records', () => {
  const packs = [pack({ id: 'piece' }), pack({ id: 'box' }), pack({ id: 'case' })];
  const first = withChosenQuantities(packs, { box: 0 }, { piece: { quantity: 3 }, box: { quantity: 5 } });
  expect(first.map(({ quantity }) => quantity)).toEqual([3, 0, 0]);
  const next = withChosenQuantities(packs, { box: 0 }, { piece: { quantity: 10 }, box: { quantity: 5 } });
  expect(next.map(({ quantity }) => quantity)).toEqual([10, 0, 0]);
  expect(next[1]).toBe(first[1]);
});
