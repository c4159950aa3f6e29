import { PAYMENT_OPTIONS } from '@/contract/payments';
import type { OrderRecord } from '@/contract/records/order';
import { noteServiceTime } from '@/core/serviceClock';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { goodsMarkOf } from '@/services/payments/unsettledPayments';
import { findOrder, isAsRequested, toPlacedOrder } from './findOrder';

const startedAt = new Date(2026, 11, 23, 10).getTime();
const universalTime = new Date(startedAt + 5000).toISOString().slice(0, 19).replace('T', ' ');
const payloads = [orderPayload([cartEntry('rice', 2), cartEntry('soap', 1)])];
const goodsMark = goodsMarkOf({ goods: '1 rice 2,1 soap 1' });
const sent = { reference: 'a', startedAt, goodsMark, draftOrderID: '' };

const placed = (change: Partial<OrderRecord> = {}): OrderRecord => ({
  id: '1',
  created_at: '2026-12-23 10:00:05',
  parcels: [
    {
      merchant_id: '1',
      items: [
        { product_id: 'soap', quantity: 1, amount: { value: '100.00' } },
        { product_id: 'rice', quantity: 2, amount: { value: '200.00' } },
      ],
    },
  ],
  ...change,
});
const named = (reference: string) => ({ meta: JSON.stringify({ reference }) });

test.each<[string, OrderRecord, Partial<typeof sent>, boolean]>([
  ['an order is found by its reference, whatever its goods are', { ...named('a') }, {}, true],
  ['an order with another reference is not found, even with the same goods', placed(named('b')), {}, false],
  [
    'the draft of a payment by card is found, even with another reference',
    placed(named('b')),
    { draftOrderID: '1' },
    true,
  ],
  ['without a reference, an order is found by its goods and time', placed(), {}, true],
  ['its time may be the universal one', placed({ created_at: universalTime }), {}, true],
  ['an order that was placed earlier is not found', placed({ created_at: '2026-12-23 09:30:00' }), {}, false],
  ['an order with other goods is not found', placed({ parcels: [{ merchant_id: '1', items: [] }] }), {}, false],
])('%s', (_, order, change, isFound) => {
  expect(findOrder([order], { ...sent, ...change })).toBe(isFound ? order : undefined);
});

test('an order without a reference is found even if the phone’s clock is wrong', () => {
  const hour = 3_600_000;
  noteServiceTime(new Date(Date.now() + hour).toUTCString());
  expect(findOrder([placed()], { ...sent, startedAt: startedAt - hour })).toBeDefined();
  noteServiceTime(new Date().toUTCString());
});

const goods = [cartEntry('rice', 2), cartEntry('soap', 1)];
const gift = { items: [{ product_id: 'salt', quantity: 1, amount: { value: '0.00' } }] };
const byCoins = { payment_option_id: PAYMENT_OPTIONS.TOKARA, points_to_use: 300 };
const inCoins = (points_to_use: number) => ({ meta: JSON.stringify({ points_to_use, credits_to_use: 0 }) });

test.each<[string, Partial<Parameters<typeof isAsRequested>[1]>, Partial<OrderRecord>, boolean]>([
  ['the same goods, and a deal has added a free one', {}, { parcels: [...placed().parcels!, gift] }, true],
  ['fewer of them', { payloads: [orderPayload([cartEntry('rice', 1), cartEntry('soap', 1)])] }, {}, false],
  ['more of them', { payloads: [orderPayload([cartEntry('rice', 3), cartEntry('soap', 1)])] }, {}, false],
  ['other goods', { payloads: [orderPayload([cartEntry('salt', 3)])] }, {}, false],
  ['payment by coins', { payloads: [orderPayload(goods, byCoins)] }, inCoins(300), true],
  [
    'payment by coins with a discount',
    { payloads: [orderPayload(goods, byCoins)], shown: { figures: { taken: 250 } } },
    inCoins(250),
    true,
  ],
  ['payment by coins, but it is in cash', { payloads: [orderPayload(goods, byCoins)] }, inCoins(0), false],
  ['payment in cash, but coins were taken', {}, inCoins(300), false],
  [
    'payment by coins, but the service does not say how it is paid',
    { payloads: [orderPayload(goods, byCoins)] },
    {},
    true,
  ],
  [
    'goods whose prices the service leaves out',
    {},
    {
      parcels: [
        {
          items: [
            { product_id: 'soap', quantity: 1 },
            { product_id: 'rice', quantity: 2 },
          ],
        },
      ],
    },
    true,
  ],
  ['goods that the service leaves out', {}, { parcels: [{ merchant_id: '1' }] }, true],
  ['payment by card', { draftOrderID: '1' }, {}, true],
  ['payment by card, but it is in cash', { draftOrderID: '2' }, {}, false],
])('a placed order is compared with a request for %s', (_, request, order, isSame) => {
  expect(isAsRequested(toPlacedOrder(placed(order)), { payloads, shown: {}, ...request })).toBe(isSame);
});
