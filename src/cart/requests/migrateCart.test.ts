import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import { dbConfig } from '@/services/database/databases';
import { migrateCart } from './migrateCart';

jest.mock('@/platform/storage/database', () => require('@/services/database/memoryDatabases').memoryDatabases());

test("products from an earlier version's cart are added, and the products in the cart stay as they are", async () => {
  connectSlices(myCartSlice);
  const kept = { quantity: 5, productInfo: { id: 'kept' } };
  dispatch(addToCart({ kept } as never));

  const rows = [
    ['new', 2, { id: 'new', price: 10 }, 0],
    ['kept', 1, { id: 'kept' }, 9],
    ['none', 0, { id: 'none' }, 9],
    ['preloaded-1', 1, { id: 'preloaded-1' }, 9],
    ['broken', 1, 'no JSON', 9],
  ] as const;
  await dbConfig.transaction(async (run) => {
    for (const [id, quantity, product, amount] of rows) {
      await run('INSERT INTO cart (id, merchant_id, quantity, product_info, amount) VALUES (?, ?, ?, ?, ?)', [
        id,
        '1',
        quantity,
        JSON.stringify(product),
        amount,
      ]);
    }
  });
  await migrateCart();
  expect(read(myCartSlice.selectors.objProductList)).toEqual({
    kept,
    new: expect.objectContaining({ quantity: 2, amount: 20, merchant_id: '1', productInfo: { id: 'new', price: 10 } }),
  });
});
