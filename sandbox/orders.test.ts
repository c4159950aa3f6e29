import type { Call } from './service';
import cancellations from './services/cancellations';
import orders from './services/orders';
import { productsOf } from './world/catalog/products';
import { World } from './world/world';

test('an order of one name is placed and paid once, and a cancelled one gives all of it back', () => {
  const world = new World('order');
  const store = world.stores.find(({ username }) => username === 'rosa.sarisari');
  if (!store) throw new Error('The usual store is gone.');
  const call = { world, store } as Call;
  const product = productsOf(world).find(({ merchant_id, stock }) => merchant_id === '1' && stock > 100);
  if (!product) throw new Error('Everything is sold out.');
  const before = [store.coins, product.stock];
  const { id: product_id, display_name: name } = product;
  const request = {
    items: [{ merchant_id: '1', product_id, name, quantity: 5, amount: { value: 5 * product.price } }],
    payments: [{ merchant_id: '1', method: 'tokara' as const, amount: 20 }],
    meta: JSON.stringify({ reference: 'a' }),
  };

  const first = orders.graphql.order_create(request, call);
  const again = orders.graphql.order_create(request, call);
  expect(again.id).toBe(first.id);
  expect([store.coins, product.stock]).toEqual([Number(before[0]) - 20, Number(before[1]) - 5]);

  const cancel = { id: String(first.parcels[0]?.id), reason_id: 'CHANGED_MIND' };
  cancellations.graphql.cancel_parcel(cancel, call);
  cancellations.graphql.cancel_parcel(cancel, call);
  expect([store.coins, product.stock]).toEqual(before);
});
