import type { OrderRecord } from '@/contract/records/order';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { findOrder, holdsAll, toPlacedOrder } from './findOrder';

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
  ['its reference tells it, whatever is in it', { ...named('a') }, {}, true],
  ['another reference is another order, with the same goods', placed(named('b')), {}, false],
  ['but for the draft of its card', placed(named('b')), { draftOrderID: '1' }, true],
  ['without one, its goods and time tell it', placed(), {}, true],
  ['what was placed before is another order', placed({ created_at: '2026-12-23 09:30:00' }), {}, false],
  ['so is one of other goods', placed({ parcels: [{ merchant_id: '1', items: [] }] }), {}, false],
  ['after a sign-out nothing is known of the goods', placed(), { payloads: undefined }, false],
])('%s', (_, order, change, isFound) => {
  expect(findOrder([order], { ...sent, ...change })).toBe(isFound ? order : undefined);
});

test.each([
  ['the same goods', payloads, true],
  ['fewer of them', [orderPayload([cartEntry('rice', 1)])], true],
  ['more of them', [orderPayload([cartEntry('rice', 3)])], false],
  ['other goods', [orderPayload([cartEntry('salt', 1)])], false],
])('an order holds all that was asked for: %s', (_, asked, isWhole) => {
  expect(holdsAll(toPlacedOrder(placed()), asked)).toBe(isWhole);
});
