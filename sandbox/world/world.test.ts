import { TOP_UP_REQUEST_STATUS } from '@/contract/topUps';
import { createApp } from '../app';
import { discountRate, lineAmount } from './catalog/prices';
import { packOf, productsOf } from './catalog/products';
import { morningDealsOf } from './catalog/promotions';
import { billsOf } from './credit/credit';
import { sum } from './money';
import { activitiesOf } from './orders/activities';
import { newOrder } from './orders/newOrder';
import { openParcels, ordersOf } from './orders/orders';
import { changeParcel, settleParcels } from './orders/parcels';
import type { Store } from './store';
import { day, hour } from './time';
import { addCoins, coinEntriesOf, payWithCoins } from './wallet/coins';
import { endTopUp, topUpsOf } from './wallet/topUps';
import { World } from './world';

const storeIn = (world: World, username = 'rosa.sarisari') =>
  world.stores.find((store) => store.username === username) as Store;

test('the movements of a store add up to its coins and its credit', () => {
  const world = new World('sums');
  for (const store of world.stores) {
    const { coins, credit } = store;
    expect(sum(coinEntriesOf(world, store).map(({ amount }) => amount))).toBe(coins);
    expect(sum(billsOf(world, store).map(({ amount }) => amount))).toBe(credit?.used ?? 0);
    const ids = activitiesOf(world, store).map(({ id }) => id);
    expect(new Set(ids).size).toBe(ids.length);
  }
});

test('coins are counted to the centavo, and are never below 0', () => {
  const world = new World('coins');
  const store = storeIn(world);
  const movement = { group: 'Ordering', title: 'Order', details: '' };
  payWithCoins(world, store, { ...movement, amount: 3250.7 });
  expect(store.coins).toBe(0.05);
  expect(() => payWithCoins(world, store, { ...movement, amount: 0.06 })).toThrow();
  addCoins(world, store, { ...movement, amount: 0.1 });
  expect(store.coins).toBe(0.15);
});

test('all packs of a product come from one shelf', () => {
  const world = new World('stock');
  const product = productsOf(world).find(({ stock, wholesale }) => stock === 400 && wholesale.length);
  const [box] = product?.wholesale ?? [];
  const before = Number(box?.stock);
  if (box) box.stock -= 1;
  expect(product?.stock).toBeLessThan(400);
  if (product) product.stock = 1;
  expect([box?.stock, box?.is_available, box?.max_qty, product?.is_low_stock]).toEqual([0, false, 0, true]);
  expect(before).toBeGreaterThan(0);
});

test('a morning deal lowers prices from 7 to 9, and the next one follows', () => {
  const world = new World('morning');
  const milk = productsOf(world).find(({ brand_name }) => brand_name === 'Gatasa');
  if (!milk) throw new Error('Nobody sells Gatasa.');
  const at = (time: number) => {
    // The milliseconds since midnight in the owner's time zone, which is eight hours ahead of universal time.
    const local = (world.now() + 8 * hour) % day;
    world.clockAhead += (time * hour - local + 2 * day) % day;
    return [discountRate(world, milk), morningDealsOf(world).length];
  };
  expect([at(6.9), at(7.5), at(9.1)]).toEqual([
    [0, 2],
    [15, 2],
    [0, 1],
  ]);
  at(7.5);
  expect(lineAmount(world, milk, 3)).toBeCloseTo(milk.price * 3 * 0.85, 1);
});

test('orders have the prices of their day, and each store has its own orders', () => {
  const world = new World('orders');
  const gold = storeIn(world, 'gina.ginto');
  expect(ordersOf(world, gold)[0]?.parcels.map(({ merchant_id }) => merchant_id)).toEqual(['1', '2']);
  expect(openParcels(world, gold, '2')).toHaveLength(1);
  expect(openParcels(world, storeIn(world), '2')).toEqual([]);
  expect(ordersOf(world, storeIn(world, 'nena.bagong'))).toEqual([]);

  const noodles = productsOf(world).find(({ brand_name, stock }) => brand_name === 'Sabawan' && stock === 400);
  const line = { id: String(noodles?.id), quantity: 10 };
  const order = newOrder(world, gold, {
    reference: 'r',
    parcels: [{ merchantId: '1', deliverOn: '2027-01-05', lines: [line], method: 'tokara', pays: 50 }],
  });
  const goods = lineAmount(world, packOf(world, line.id)!, 10);
  expect(goods).toBeLessThan(Number(noodles?.price) * 10);
  expect(order.parcels[0]).toMatchObject({
    total: goods,
    delivery_charges: 49,
    payment: { method: 'tokara', amount: 50 },
  });
});

test('the clock delivers a parcel, which brings its coins once', () => {
  const world = new World('parcels');
  const store = storeIn(world, 'gina.ginto');
  const [order] = ordersOf(world, store);
  const [parcel, other] = order?.parcels ?? [];
  if (!parcel || !other) throw new Error('Nothing is on its way.');
  parcel.meta = JSON.stringify({ rebate: 25 });
  const before = store.coins;
  const settle = (ahead = 0) => {
    world.clockAhead += ahead;
    settleParcels(world, store);
    return [parcel.status, other.status];
  };
  expect(settle()).toEqual(['APPROVED', 'APPROVED']);
  changeParcel(world, other.id, { status: 'REDELIVER' });
  expect(settle(2 * day)).toEqual(['DELIVERED', 'REDELIVER']);
  settle(day);
  expect(store.coins).toBe(before + 25);
});

test('a top-up brings its coins once', () => {
  const world = new World('top-up');
  const store = storeIn(world);
  const [topUp] = topUpsOf(world, store);
  if (!topUp) throw new Error('There is no request.');
  endTopUp(world, store, topUp, TOP_UP_REQUEST_STATUS.COMPLETED_SUCCESS);
  endTopUp(world, store, topUp, TOP_UP_REQUEST_STATUS.COMPLETED_SUCCESS);
  expect(store.coins).toBe(4250.75);
});

test('records are changed by their kind and id', async () => {
  const app = createApp();
  const send = async (method: string, path: string, fields?: object) => {
    const body = fields && JSON.stringify(fields);
    const response = await app.request(`http://localhost/world/steered/sandbox/${path}`, { method, body });
    return response.ok ? response.json() : response.status;
  };
  const [order] = await send('GET', 'stores/gina.ginto/orders');
  expect(await send('PATCH', `parcels/${order.parcels[0].id}`, { status: 'PACKED' })).toMatchObject({
    status: 'PACKED',
  });
  const [first] = productsOf(new World('any'));
  expect(await send('PATCH', `products/${first?.id}`, { stock: 0 })).toMatchObject({ is_available: false });
  expect(await send('PATCH', 'stores/rosa.sarisari', { coins: 10 })).toMatchObject({ coins: 10 });
  expect(await send('PATCH', 'promotions/501', { display_end_time: '2020-01-01 00:00:00' })).toMatchObject({
    id: '501',
  });
  expect(await send('PATCH', 'tools/31', { is_active: false })).toMatchObject({ id: '31' });
  expect(await send('PATCH', 'products/none', {})).toBe(404);
});
