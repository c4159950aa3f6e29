import { openShop, pay, type Shop } from '../../openShop';
import type { Call } from '../../service';
import { type Product, productsOf } from '../../world/catalog/products';
import { promotionsOf } from '../../world/catalog/promotions';
import { sum, toCentavo } from '../../world/money';
import { cardSessionsOf, cardVerdictsOf } from '../../world/payments/cardPayments';
import { hour } from '../../world/time';
import { addCoins, payWithCoins } from '../../world/wallet/coins';
import payments from '../payments/payments';
import coins from '../wallet/coins';
import cancellations from './cancellations';
import orders from './orders';

test('the history of coins adds up to the balance after each order, payment, refund and top-up', () => {
  const { world, store, place } = openShop();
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

/** Adds a promotion for payments by coins or card. It takes ₱50 off if the payment is at least `target_value`. */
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
  const shop = openShop();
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
  const shop = openShop();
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
  const { store, line, some, place, on } = openShop();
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
