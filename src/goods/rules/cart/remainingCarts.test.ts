import type { CartProductEntry } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import { remainingCarts } from './remainingCarts';

test('the largest cart comes first, and empty carts are left out', () => {
  const entry = (id: string, merchant_id: string, price: number, quantity: number) =>
    ({
      merchant_id,
      quantity,
      amount: price * quantity,
      productInfo: { id, merchant_id, price, quantity },
    }) as CartProductEntry;
  const cart = { a: entry('a', '1', 10, 3), b: entry('b', '3', 5, 4), c: entry('c', '3', 20, 1) };
  const merchants = ['1', '2', '3'].map((id) => ({ id }) as MerchantRecord);
  const carts = remainingCarts(cart, merchants);
  expect(carts.map(({ id, productList }) => [id, productList.length])).toEqual([
    ['3', 2],
    ['1', 1],
  ]);
});
