import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { openShop } from '../../openShop';
import type { Call } from '../../service';
import cancellations from '../../services/orders/cancellations';
import orders from '../../services/orders/orders';
import { lineAmount } from '../catalog/prices';
import { productsOf } from '../catalog/products';
import { promotionsOf } from '../catalog/promotions';
import { rulesOf } from '../payments/paymentProfiles';
import type { Order } from './newOrder';

/**
 * Returns a function that orders goods. It takes the pesos for each brand, and returns how much the promotions have
 * taken off.
 */
const open = (...flags: (keyof typeof featureFlagKeys)[]) => {
  const { world, store, line, on } = openShop();
  world.flags = Object.fromEntries(flags.map((name) => [featureFlagKeys[name], true]));
  const call = { world, store } as Call;
  const order = (goods: Record<string, number>, ...deals: string[]) => {
    const items = Object.entries(goods).flatMap(([brand, pesos]) => {
      const sold = productsOf(world).filter(({ brand_name, max_qty }) => brand_name === brand && Number(max_qty) > 100);
      return sold.slice(0, 3).map((product) => line(product, Math.ceil(pesos / 3 / lineAmount(world, product, 1))));
    });
    const merchant_id = items[0]?.merchant_id ?? '';
    const placed = orders.graphql.order_create(
      {
        items,
        requested_delivery_dates: [on(3, merchant_id)],
        promotions: [{ merchant_id, promotion_ids: deals, mp_promotion_ids: [] }],
      },
      call,
    ) as unknown as Order;
    const [parcel] = placed.parcels;
    const { total_order_cart_promo_discount: savings, rebate: coins } = JSON.parse(String(parcel?.meta));
    expect(Number(parcel?.payment.amount)).toBeCloseTo(Number(parcel?.total) - savings, 6);
    return { savings, coins, parcel, items };
  };
  return { call, order };
};

type Placed = ReturnType<ReturnType<typeof open>['order']>;

test('a chosen deal comes off if the order is large enough, and only as often as the store may use it', () => {
  const { call, order } = open();
  expect(order({ Sabawan: 600 }).savings).toBe(0);
  expect(() => order({ Sabawan: 1500 }, '514')).toThrow(/isn't large enough|Kulang pa/);
  const { savings, parcel } = order({ Sabawan: 2050 }, '514');
  expect(savings).toBe(100);
  expect(() => order({ Sabawan: 2050 }, '514')).toThrow(/already used|Nagamit/);
  cancellations.graphql.cancel_parcel({ id: String(parcel?.id), reason_id: 'CHANGED_MIND' }, call);
  expect(order({ Sabawan: 2050 }, '514').savings).toBe(100);
  expect(() => order({ Sabawan: 2050 }, '515')).toThrow(/isn't for|Hindi para/);
  expect(() => order({ Sabawan: 2050 }, '511')).toThrow(/has ended|Tapos/);
});

test('a deal that names no supplier holds where the maker delivers', () => {
  const { call, order } = open();
  const deal = promotionsOf(call.world).find(({ id }) => id === '514')!;
  deal.rules = JSON.stringify(rulesOf(deal).map(({ merchant: _, ...rule }) => rule));
  expect(order({ Sabawan: 2050 }, '514').savings).toBe(100);
});

test('a coupon for a quick checkout comes off once', () => {
  const { order } = open();
  const coupon = 'c41d7a52-6b0e-4d38-9f17-2a5be80dc601';
  expect(order({ Sabawan: 1050 }, coupon).savings).toBe(40);
  expect(() => order({ Sabawan: 1050 }, coupon)).toThrow(/already used|Nagamit/);
});

test('cart rules come off by themselves', () => {
  const { order } = open();
  expect(order({ Dagatin: 800, Karnela: 750 }).savings).toBe(30);
  const { savings, items } = order({ Kapehan: 550, Gatasa: 350, Bakita: 400 });
  expect(savings).toBeCloseTo(
    items.slice(6).reduce((sum, { amount }) => sum + amount.value * 0.03, 0),
    1,
  );
  expect(order({ Kapehan: 700, Bakita: 400 }).savings).toBe(0);

  const partner = open();
  partner.call.world.settings.edition = 'nuro';
  expect(partner.order({ Dagatin: 800, Karnela: 750 }).savings).toBe(0);
});

const worthOf = ({ items }: Placed) => items.reduce((sum, { amount }) => sum + amount.value, 0);

test.each<[string, Record<string, number>, string[], (placed: Placed) => number]>([
  ['of a product', { Kapehan: 600 }, [], ({ items }) => 2.5 * items.length],
  [
    'of a product, up to its target, and of a cart rule',
    { Krispoy: 1600 },
    [],
    (placed) => 45 + 0.02 * worthOf(placed),
  ],
  ['that are regular', { Dagatin: 600 }, [], (placed) => 0.01 * worthOf(placed)],
  ['of a deal', { Dagatin: 3100 }, ['505'], (placed) => 50 + 0.01 * worthOf(placed)],
])('the delivery brings the coins %s', (_, goods, deals, expected) => {
  const placed = open().order(goods, ...deals);
  expect(placed.coins).toBeCloseTo(expected(placed), 1);
});

test('large orders bring coins if the store has that feature', () => {
  expect(open('IS_SINGLE_MISSION_DELIVERY_ENABLED').order({ Bakita: 1500 }).coins).toBe(0);
  const { coins, parcel } = open('IS_SINGLE_MISSION_DELIVERY_ENABLED').order({ Bakita: 2010 });
  expect([coins, parcel?.delivery_charges]).toEqual([50, 0]);
});
