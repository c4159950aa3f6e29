import type { OrderRecord } from '@/contract/records/order';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { findOrder, hasAllRequestedGoods, toPlacedOrder } from './findOrder';

const startedAt = new Date(2026, 11, 23, 10).getTime();
const payloads = [orderPayload([cartEntry('rice', 2), cartEntry('soap', 1)])];
const sent = { reference: 'a', startedAt, payloads, draftOrderID: '' };

const placed = (change: Partial<OrderRecord> = {}): OrderRecord => ({
  id: '1',
  created_at: '2026-12-23 10:00:05',
  parcels: [
    {
      merchant_id: '1',
      items: [
        { product_id: 'soap', quantity: 1 },
        { product_id: 'rice', quantity: 2 },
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
  ['an order that was placed earlier is not found', placed({ created_at: '2026-12-23 09:30:00' }), {}, false],
  ['an order with other goods is not found', placed({ parcels: [{ merchant_id: '1', items: [] }] }), {}, false],
  ['after a sign-out the goods are unknown, so nothing is found', placed(), { payloads: undefined }, false],
])('%s', (_, order, change, isFound) => {
  expect(findOrder([order], { ...sent, ...change })).toBe(isFound ? order : undefined);
});

test.each([
  ['the same goods', payloads, true],
  ['fewer of them', [orderPayload([cartEntry('rice', 1)])], true],
  ['more of them', [orderPayload([cartEntry('rice', 3)])], false],
  ['other goods', [orderPayload([cartEntry('salt', 1)])], false],
])('an order has everything that was asked for: %s', (_, asked, isWhole) => {
  expect(hasAllRequestedGoods(toPlacedOrder(placed()), asked)).toBe(isWhole);
});
