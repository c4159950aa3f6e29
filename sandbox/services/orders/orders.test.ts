import { RUNNING_BILL_ID } from '@/contract/credit';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { activityAmounts } from '@/orders/rules/activities/activityCard';
import { openShop, pay, type Shop } from '../../openShop';
import type { Call } from '../../service';
import { lineAmount } from '../../world/catalog/prices';
import { type Product, productsOf } from '../../world/catalog/products';
import { creditUsesOf, payBill } from '../../world/credit/credit';
import { toCentavo } from '../../world/money';
import { activitiesOf } from '../../world/orders/activities';
import { ordersOf } from '../../world/orders/orders';
import { changeParcel } from '../../world/orders/parcels';
import type { OrderWish } from '../../world/orders/placeOrder';
import { hour } from '../../world/time';
import cancellations from './cancellations';
import orders from './orders';

test.each<[string, (shop: Shop) => Partial<OrderWish>, RegExp]>([
  ['nothing', () => ({ items: [] }), /nothing in this order/],
  ['no pieces of something', ({ line, some }) => ({ items: [line(some('1'), 0)] }), /choose how many/],
  ['more than there is', ({ line, some }) => ({ items: [line(some('1'), 201)] }), /: 200 left/],
  [
    'more than there is, in several packs',
    ({ line, some }) => {
      const product = some('1');
      return { items: [line(product.wholesale[0] as Product, 16), line(product, 200)] };
    },
    /: 400 left, with those in packs/,
  ],
  [
    'something withdrawn',
    ({ line, some }) => ({ items: [line(Object.assign(some('1'), { is_disabled: true }), 200)] }),
    /no longer sold/,
  ],
  [
    "another supplier's goods",
    ({ line, some }) => ({ items: [{ ...line(some('2'), 100), merchant_id: '1' }] }),
    /no longer sold/,
  ],
  [
    'goods at a price of before',
    ({ line, some }) => {
      const old = line(some('1'), 100);
      return { items: [{ ...old, amount: { value: old.amount.value - 0.01 } }] };
    },
    /the price is now/,
  ],
  ['too little', ({ line, some }) => ({ items: [line(some('1'), 1)] }), /add ₱[\d.]+ to order/],
  ['no date', () => ({ requested_delivery_dates: [] }), /no longer delivers/],
  ['a full day', ({ on }) => ({ requested_delivery_dates: [on(4)] }), /no longer delivers/],
  ['tomorrow without its fee', ({ on }) => ({ requested_delivery_dates: [on(1)] }), /fee for that day is now ₱49/],
  ['a fee for another day', () => ({ priority_fee: 49 }), /fee for that day is now ₱0/],
  [
    'another total than it comes to',
    () => ({ meta: JSON.stringify({ reference: 'a', confirmed_total: 300 }) }),
    /now comes to/,
  ],
  ['less than nothing', () => ({ payments: [pay('tokara', -100)] }), /another way to pay/],
  ['promises', () => ({ payments: [pay('promise' as 'COD', 600)] }), /another way to pay/],
  [
    'more coins than there are',
    (shop) => {
      shop.store.coins = 100;
      return { payments: [pay('tokara', 100.01)] };
    },
    /enough in your Wallet/,
  ],
  ['more coins than it comes to', () => ({ payments: [pay('tokara', 3000)] }), /more than the order/],
  [
    'more credit than is left',
    (shop) => {
      shop.store.credit = { limit: 300, used: 0, overdue: 0 };
      return { payments: [pay('ledra', 400)] };
    },
    /store credit/,
  ],
])('an order for %s is refused, and nothing of it is kept', (_, change, why) => {
  const shop = openShop();
  const wish = change(shop);
  const { store, world } = shop;
  const state = () => [
    store.coins,
    store.credit?.used,
    store.orderCount,
    ordersOf(world, store).length,
    productsOf(world).map(({ stock }) => stock),
  ];
  const before = state();
  const attempt = () => shop.place(wish);
  expect(attempt).toThrow(why);
  expect(attempt).toThrow(expect.objectContaining({ details: { code: 'NOT_PAID' } }));
  expect(state()).toEqual(before);
});

test('an order is placed and paid once for each reference, and cancelling it gives everything back', () => {
  const { world, store, some, place } = openShop();
  const product = some('1');
  const before = [store.coins, product.stock];
  const wish = { payments: [pay('tokara', 20)] };
  const first = place(wish);
  expect(place(wish).id).toBe(first.id);
  const quantity = Number(first.parcels[0]?.items[0]?.quantity);
  expect([store.coins, product.stock]).toEqual([Number(before[0]) - 20, Number(before[1]) - quantity]);

  const cancel = { id: String(first.parcels[0]?.id), reason_id: 'CHANGED_MIND' };
  cancellations.graphql.cancel_parcel(cancel, { world, store } as Call);
  cancellations.graphql.cancel_parcel(cancel, { world, store } as Call);
  expect([store.coins, product.stock]).toEqual(before);
});

test.each(['tokara', 'ledra'] as const)('goods of an order that run out are refunded: %s', (method) => {
  const { world, store, some, line, place } = openShop();
  const left = () => [store.coins, store.credit?.used];
  const before = left();
  const items = [line(some('1'), 60), line(some('1', 1), 10)];
  const [kept, gone] = items.map(({ amount }) => amount.value) as [number, number];
  const total = toCentavo(kept + gone);
  const { id = '' } = place({ items, payments: [pay(method, total)] }).parcels[0] ?? {};
  const paid = left();
  changeParcel(world, id, { soldOut: items[1]?.product_id });
  // The store also pays a fee of 2.99% for the credit. The refund includes the fee for the goods that ran out.
  const fee = toCentavo(toCentavo(total * 0.0299) - toCentavo(kept * 0.0299));
  const given = method === 'tokara' ? [gone, 0] : [0, -gone - fee];
  expect(left()).toEqual(paid.map((amount, index) => toCentavo(Number(amount) + Number(given[index]))));
  const [activity] = activitiesOf(world, store);
  expect(activityAmounts(activity!).due ?? 0).toBe(Number(activityAmounts(activity!).total) - kept);
  expect(changeParcel(world, id, { soldOut: items[0]?.product_id })).toMatchObject({ status: 'CANCELLED' });
  expect(left()).toEqual(before);
});

test('goods that run out are refunded once and stay out of stock, also if their credit was already paid back', () => {
  const { world, store, some, line, place } = openShop();
  const products = [some('1'), some('1', 1)] as const;
  const items = [line(products[0], 60), line(products[1], 10)];
  const stock = () => products.map((product) => product.stock);
  const total = toCentavo(items.reduce((sum, { amount }) => sum + amount.value, 0));
  const before = [store.coins, store.credit?.used, store.orderCount];
  const { id = '' } = place({ items, payments: [pay('ledra', total)] }).parcels[0] ?? {};
  const left = stock();
  const [{ id: transaction = '', amount = 0 } = {}] = creditUsesOf(world, store)[0]?.parts ?? [];
  payBill(world, store, { bill: RUNNING_BILL_ID, transactions: [transaction], amount, reference: 'a', by: 'bank' });
  for (const { product_id } of [...items, ...items]) changeParcel(world, id, { soldOut: product_id });
  expect([store.coins, store.credit?.used, store.orderCount]).toEqual([
    toCentavo(before[0]! + amount),
    ...before.slice(1),
  ]);
  expect(stock()).toEqual(left);
});

test('an order that comes along with an earlier one has no minimum and no second fee', () => {
  const { world, store, line, some, place, on } = openShop();
  const items = [line(some('1'), 1)];
  const dates = { requested_delivery_dates: [on(1)] };
  expect(place({ ...dates, priority_fee: 49 }).parcels[0]).toMatchObject({ delivery_charges: 49, priority_fee: 49 });
  const second = place({ items, ...dates }, 'b');
  expect(second.merge_with).toMatchObject([{ merchant_id: '1' }]);
  expect(second.parcels[0]).toMatchObject({ delivery_charges: 0, priority_fee: 0 });
  // This order comes on another day than the earlier ones, so it has its own delivery fee.
  expect(place({ items }, 'c').parcels[0]).toMatchObject({ delivery_charges: 49 });
  expect(orders.graphql.get_delivery_dates({ merchant_id: '1' }, { world, store } as Call)).toMatchObject([
    { status: 'AVAILABLE', with_existing_order: true },
    { with_existing_order: false },
    { with_existing_order: true },
    { status: 'FULL' },
    {},
    {},
    {},
  ]);
});

test.each([
  ['IS_SAME_DAY_DELIVERY_ENABLED', 0, 11.9, true],
  ['IS_SAME_DAY_DELIVERY_ENABLED', 0, 12, false],
  ['IS_NEXT_DAY_DELIVERY_ENABLED', 1, 15.9, true],
  ['IS_NEXT_DAY_DELIVERY_ENABLED', 1, 16, false],
] as const)('with %s goods can come in %d days at %d:00: %s', (flag, days, time, isOpen) => {
  const { world, line, some, place, on } = openShop();
  world.flags = { [featureFlagKeys[flag]]: true };
  world.clockAhead += (time - 10) * hour;
  const attempt = () => place({ items: [line(some('2'), 150)], requested_delivery_dates: [on(days, '2')] });
  if (isOpen) expect(attempt).not.toThrow();
  else expect(attempt).toThrow(/no longer delivers/);
});

test("an order for today is a delivery of its own, because the list of days doesn't show today", () => {
  const { world, place, on } = openShop();
  world.flags = { [featureFlagKeys.IS_SAME_DAY_DELIVERY_ENABLED]: true };
  const today = { requested_delivery_dates: [on(0)] };
  place(today);
  expect(place(today, 'b')).toMatchObject({ merge_with: [], parcels: [{ delivery_charges: 49 }] });
});

test('a bundle may share a line with other goods, and brings coins if it comes with its product', () => {
  const { world, line, some, place } = openShop();
  const [trigger, companion] = [some('1', 8), some('1', 20)];
  const both = { ...line(companion, 5) };
  // The app calculates and rounds two prices: one for the units in the bundle, and one for the other units.
  both.amount = { value: toCentavo(lineAmount(world, companion, 3) + lineAmount(world, companion, 2)) };
  const bundleProducts = [{ id: companion.id, quantity: 2, name: '' }];
  const bundles = [{ id: `1#uptrade_bundle#${trigger.product_template_id}`, bundleName: '', bundleProducts }];
  const coins = (cashback_bundle?: { rebate_value: number }, reference = 'a') => {
    const { parcels } = place({
      items: [{ ...line(trigger, 100), cashback_bundle }, both],
      meta: JSON.stringify({ reference, ows_cashback_bundles: bundles }),
    });
    return JSON.parse(String(parcels[0]?.meta)).rebate;
  };
  expect(toCentavo(coins({ rebate_value: 40 }) - coins(undefined, 'b'))).toBe(40);
});

test('a cart rule for certain products takes nothing off pieces that belong to a bundle', () => {
  const { world, line, place } = openShop();
  const some = (brand: string, pesos: number) => {
    const product = productsOf(world).find((one) => one.brand_name === brand && Number(one.max_qty) > 100) as Product;
    return line(product, Math.ceil(pesos / lineAmount(world, product, 1)));
  };
  const reduced = some('Bakita', 400);
  const savings = (reference: string, quantity: number) => {
    const bundleProducts = [{ id: reduced.product_id, quantity, name: '' }];
    const { parcels } = place({
      items: [some('Kapehan', 550), some('Gatasa', 350), reduced],
      meta: JSON.stringify({ reference, ows_cashback_bundles: [{ id: 'bundle', bundleName: '', bundleProducts }] }),
    });
    return JSON.parse(String(parcels[0]?.meta)).total_order_cart_promo_discount;
  };
  expect([savings('a', 0) > 0, savings('b', reduced.quantity)]).toEqual([true, 0]);
});

test('an order is found by its own id or the number of a parcel, but not by the id of a parcel', () => {
  const { world, store } = openShop();
  const [order] = ordersOf(world, store).filter(({ parcels }) => parcels[0]?.reference_id);
  const [parcel] = order!.parcels;
  const find = (ids: { id?: string; reference_id?: string }) => orders.graphql.order(ids, { world, store } as Call)?.id;
  expect([find({ id: order!.id }), find({ reference_id: parcel!.reference_id })]).toEqual([order!.id, order!.id]);
  expect([find({ id: parcel!.id }), find({ reference_id: parcel!.id }), find({})]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
