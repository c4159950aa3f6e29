import type { NewOrderPayment } from '@/contract/records/order';
import type { Call } from './service';
import orders from './services/orders/orders';
import { lineAmount } from './world/catalog/prices';
import { type Product, productsOf } from './world/catalog/products';
import type { OrderWish } from './world/orders/placeOrder';
import type { Store } from './world/store';
import { day, hour, localDate } from './world/time';
import { World } from './world/world';

/**
 * For tests. Makes a new world in which it is ten in the morning. Returns one of its stores, and functions to order
 * goods for this store.
 */
export const openShop = () => {
  const world = new World('order');
  world.clockAhead = day + 10 * hour - ((world.now() + 8 * hour) % day);
  const store = world.stores.find(({ username }) => username === 'rosa.sarisari') as Store;
  const some = (merchant: string, index = 0) =>
    productsOf(world).filter(({ merchant_id, max_qty }) => merchant_id === merchant && max_qty === 200)[
      index
    ] as Product;
  const line = (product: Product, quantity: number) => ({
    merchant_id: product.merchant_id,
    product_id: product.id,
    name: product.display_name,
    quantity,
    amount: { value: lineAmount(world, product, quantity) },
  });
  const on = (days: number, merchant_id = '1') => ({ merchant_id, delivery_date: localDate(world.now() + days * day) });
  /** Places an order. By default it is for a little more than ₱600, comes in three days and is paid in cash. */
  const place = (change: Partial<OrderWish> = {}, reference = 'a') => {
    const product = some('1');
    const wish: OrderWish = {
      items: [line(product, Math.ceil(600 / product.price))],
      requested_delivery_dates: [on(3)],
      meta: JSON.stringify({ reference }),
      ...change,
    };
    return orders.graphql.order_create(wish, { world, store } as Call);
  };
  return { world, store, some, line, place, on };
};
export type Shop = ReturnType<typeof openShop>;

export const pay = (method: NewOrderPayment['method'], amount: number, merchant_id = '1'): NewOrderPayment => ({
  merchant_id,
  method,
  amount,
  ...(method === 'ledra' && { credit_service_option_id: '1' }),
});
