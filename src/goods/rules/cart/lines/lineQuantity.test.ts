import type { CartProductEntry } from '@/contract/records/cart';
import { quantityLimits, steppedQuantity, withQuantity } from './lineQuantity';

test.each([
  ['plus from none goes to the minimum', 0, true, 6],
  ['plus from below the minimum goes there, too', 2, true, 6],
  ['plus above it adds one', 6, true, 7],
  ['minus above it takes one', 7, false, 6],
  ['minus at the minimum leaves nothing', 6, false, 0],
])('%s', (_, quantity, isUp, expected) => {
  expect(steppedQuantity({ min_qty: 6 }, quantity, isUp)).toBe(expected);
});

test('a product without limits can be ordered from 1 to 10000', () => {
  expect(quantityLimits({ max_qty: 0 })).toEqual({ minimum: 1, maximum: 10_000 });
});

test('a line with another quantity has a new amount, and keeps its age and marks', () => {
  const entry = {
    quantity: 1,
    amount: 90,
    productInfo: { id: '7', price: 100, discountRate: 10, quantity: 1 },
    merchant_id: '1',
    addedAt: '5',
    cart_item_birth: '4',
    fromCashbackBundle: true,
  } as unknown as CartProductEntry;
  expect(withQuantity(entry, 3)).toMatchObject({
    quantity: 3,
    amount: 270,
    addedAt: '5',
    cart_item_birth: '4',
    fromCashbackBundle: true,
    productInfo: { quantity: 3 },
  });
});
