/*
 * Checks that ticked orders never use more coins than the balance holds, both when one order is
 * ticked again and when a whole list is settled.
 */
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { tick, withinBalances } from './balancesLeft';

const byCoins = (merchant_id: string, points_to_use: number, isSelected: boolean) => ({
  ...orderPayload([cartEntry('soap', 5)]),
  merchant_id,
  points_to_use,
  isSelected,
  payment_option_id: 3 as const,
});

// The other order holds 500 coins. A balance of 800 leaves exactly the 300 needed, while 500
// leaves none.
test.each([
  ['keeps its coins while there are enough for both', 800, { merchant_id: '1', isSelected: true }],
  ['pays in cash once another order takes them', 500, { points_to_use: 0, payment_option_id: 1, isSelected: true }],
])('a supplier that is ticked again %s', (_, balance, change) => {
  const order = byCoins('1', 300, false);
  const ticked = tick(order, [order, byCoins('2', 500, true)], { points: balance });
  expect(ticked).toMatchObject(change);
  // An order that keeps its coins must not mention them in the change at all.
  expect('points_to_use' in ticked).toBe('points_to_use' in change);
});

// With 600, the first order takes 300 and the 300 left are too few for 500, so the second gets
// none and not a part.
test.each([
  [800, [300, 500]],
  [600, [300, 0]],
  [200, [0, 0]],
])('with %d coins left, ticked orders take %j', (points, expected) => {
  const payloads = withinBalances([byCoins('1', 300, true), byCoins('2', 500, true)], { points });
  expect(payloads.map(({ points_to_use }) => points_to_use)).toEqual(expected);
});
