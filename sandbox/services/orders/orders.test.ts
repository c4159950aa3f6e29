import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { NewOrderPayment } from '@/contract/records/order';
import type { Call } from '../../service';
import { lineAmount } from '../../world/catalog/prices';
import { type Product, productsOf } from '../../world/catalog/products';
import { promotionsOf } from '../../world/catalog/promotions';
import { sum, toCentavo } from '../../world/money';
import { ordersOf } from '../../world/orders/orders';
import type { OrderWish } from '../../world/orders/placeOrder';
import { cardSessionsOf, cardVerdictsOf } from '../../world/payments/cardPayments';
import type { Store } from '../../world/store';
import { day, hour, localDate } from '../../world/time';
import { addCoins, payWithCoins } from '../../world/wallet/coins';
import { World } from '../../world/world';
import payments from '../payments/payments';
import coins from '../wallet/coins';
import cancellations from './cancellations';
import orders from './orders';

/** The usual store in a new world, at ten in the morning. */
const open = () => {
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
  /** By default goods for some ₱600 and more, in three days, in cash. */
  const place = (change: Partial<OrderWish> = {}, reference = 'a') => {
    const product = some('1');
    const wish: OrderWish = {
      items: [line(product, Math.ceil(600 / product.price))],
      requested_delivery_dates: [{ merchant_id: '1', delivery_date: localDate(world.now() + 3 * day) }],
      meta: JSON.stringify({ reference }),
      ...change,
    };
    return orders.graphql.order_create(wish, { world, store } as Call);
  };
  const on = (days: number, merchant_id = '1') => ({ merchant_id, delivery_date: localDate(world.now() + days * day) });
  return { world, store, some, line, place, on };
};
type Shop = ReturnType<typeof open>;

const pay = (method: NewOrderPayment['method'], amount: number, merchant_id = '1'): NewOrderPayment => ({
  merchant_id,
  method,
  amount,
  ...(method === 'ledra' && { credit_service_option_id: '1' }),
});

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
    /left|sold out/,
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
  const shop = open();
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

test('an order of one name is placed and paid once, and a cancelled one gives all of it back', () => {
  const { world, store, some, place } = open();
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

test('the history of coins adds up to the balance after each order, payment, refund and top-up', () => {
  const { world, store, place } = open();
  const call = { world, store } as Call;
  const pageOf = (page: number) => coins.graphql.get_lumo_tokara_history({ page, per_page: 10 }, call).data;
  const history = () => {
    const entries: ReturnType<typeof pageOf> = [];
    for (let page = 1; pageOf(page).length; page++) entries.push(...pageOf(page));
    return entries;
  };
  const movement = { group: 'Bayad', title: 'Load', details: '' };
  const cancel = () => {
    const id = String(place({ payments: [pay('tokara', 20.35)] }).parcels[0]?.id);
    cancellations.graphql.cancel_parcel({ id, reason_id: 'CHANGED_MIND' }, call);
  };
  const steps: [step: () => unknown, moved: number][] = [
    [() => place({ payments: [pay('tokara', 20.35)] }), -20.35],
    [cancel, 20.35],
    [() => payWithCoins(world, store, { ...movement, amount: 99.1 }), -99.1],
    [() => expect(() => payWithCoins(world, store, { ...movement, amount: 9999 })).toThrow(), -99.1],
    [() => addCoins(world, store, { ...movement, amount: 500.05 }), 500.05],
  ];
  for (const [step, moved] of steps) {
    step();
    const amounts = history().map(({ debit, credit }) => Number(credit) - Number(debit));
    expect([amounts[0], sum(amounts)]).toEqual([moved, store.coins]);
  }
});

test('what comes along with an earlier order has no least amount and no second fee', () => {
  const { world, store, line, some, place, on } = open();
  const items = [line(some('1'), 1)];
  const dates = { requested_delivery_dates: [on(1)] };
  expect(place({ ...dates, priority_fee: 49 }).parcels[0]).toMatchObject({ delivery_charges: 49, priority_fee: 49 });
  const second = place({ items, ...dates }, 'b');
  expect(second.merge_with).toMatchObject([{ merchant_id: '1' }]);
  expect(second.parcels[0]).toMatchObject({ delivery_charges: 0, priority_fee: 0 });
  // On another day it is a delivery of its own.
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
  const { world, line, some, place, on } = open();
  world.flags = { [featureFlagKeys[flag]]: true };
  world.clockAhead += (time - 10) * hour;
  const attempt = () => place({ items: [line(some('2'), 150)], requested_delivery_dates: [on(days, '2')] });
  if (isOpen) expect(attempt).not.toThrow();
  else expect(attempt).toThrow(/no longer delivers/);
});

/** A way to pay by coins or card, with a promotion of some pesos off when so much is paid. */
const withOffer = ({ world, store }: Shop, source: number, target_value: number) => {
  const [first] = promotionsOf(world);
  promotionsOf(world).push({
    ...first,
    id: 'offer',
    promo_type: 'DISCOUNT',
    rebate_type: 'ABSOLUTE',
    rebate_value: 50,
    provider_source_id: String(source),
    rules: JSON.stringify([{ rule_type: 'payment_option', metric: 'order_value', target_value }]),
  });
  const profiles = payments.graphql.get_payment_methods({ merchant_id: '1' }, { world, store } as Call);
  return profiles.find(({ promo_id }) => promo_id === 'offer');
};
const offer = [{ merchant_id: '1', promotion_ids: [''], mp_promotion_ids: ['offer'] }];

test.each([
  ['all of it', 1, 500, 0.95, 50],
  ['a part of it', 0.5, 500, 0.5, 50],
  ['less than the offer asks for', 0.4, 500, 0.4, 0],
])('coins that pay %s get what is offered for them', (_, share, target, taken, off) => {
  const shop = open();
  const { world, store, line, place } = shop;
  const product = productsOf(world).find(
    ({ brand_name, max_qty }) => brand_name === 'Kapehan' && max_qty === 200,
  ) as Product;
  product.price = 10;
  const profile = withOffer(shop, 2, target);
  const before = store.coins;
  const { parcels } = place({
    items: [line(product, 100)],
    payments: [{ ...pay('tokara', 1000 * share), merchant_profile_id: profile?.id }],
    promotions: offer,
  });
  expect(toCentavo(before - store.coins)).toBe(1000 * taken);
  expect(Number(parcels[0]?.payment.discount?.amount ?? 0)).toBe(off);
});

test.each([
  ['the bank agrees', 'VERIFIED', 0, 'PENDING'],
  ['the bank refuses', 'FAILED', 0, 'CANCELLED'],
  ['the bank says nothing yet', undefined, 0.4, 'PAYMENT_PENDING'],
  ['the bank says nothing for too long', undefined, 0.6, 'CANCELLED'],
] as const)('an order by card, when %s', (_, verdict, hours, status) => {
  const shop = open();
  const { world, store, place, line, some } = shop;
  const call = { world, store } as Call;
  const product = some('1');
  const left = product.stock;
  const items = [line(product, 100)];
  const amount = Number(items[0]?.amount.value);
  const profile = payments.graphql.get_payment_methods({ merchant_id: '1' }, call)[0];
  const asked = { merchant_id: '1', amount, merchant_profile_id: Number(profile?.id), items };
  const { order_id, payment_id } = payments.graphql.initiate_payment_session(asked, call);
  const wish = {
    items,
    order_id,
    payments: [{ ...pay('card', amount), payment_id, payment_request_id: 'accepted' }],
  };
  expect(() => place(wish)).toThrow(/enter your card again/);
  expect(orders.graphql.orders({}, call).collection).toHaveLength(3);
  Object.assign(cardSessionsOf(world)[0] as object, { requestId: 'accepted' });
  expect(place(wish)).toMatchObject({ id: order_id, parcels: [{ status: 'PAYMENT_PENDING' }] });
  if (verdict) cardVerdictsOf(world).set(payment_id, verdict);
  world.clockAhead += hours * hour;
  expect(orders.graphql.order({ id: order_id }, call)?.parcels[0]?.status).toBe(status);
  expect(place(wish).id).toBe(order_id);
  expect(product.stock).toBe(status === 'CANCELLED' ? left : left - 100);
});

test('coins for two suppliers are taken together, and only when there are enough', () => {
  const { store, line, some, place, on } = open();
  const wish = (coins: number) => ({
    items: [line(some('1'), 150), line(some('2'), 150)],
    requested_delivery_dates: [on(1), on(3, '2')],
    payments: [pay('tokara', coins), pay('tokara', coins, '2'), pay('COD', 0, '3')],
  });
  store.coins = 1000;
  expect(() => place(wish(500.01))).toThrow(/enough in your Wallet/);
  expect(
    place(wish(400)).parcels.map(({ merchant_id, requested_delivery_date }) => [merchant_id, requested_delivery_date]),
  ).toEqual([on(1), on(3, '2')].map(({ merchant_id, delivery_date }) => [merchant_id, delivery_date]));
  expect(store.coins).toBeLessThan(1000);
});

test('a bundle may share its lines with other goods, and brings its coins with the product that it came with', () => {
  const { world, line, some, place } = open();
  const [trigger, companion] = [some('1', 8), some('1', 20)];
  const both = { ...line(companion, 5) };
  // Each part was rounded by itself.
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
