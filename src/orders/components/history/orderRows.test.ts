import type { OrderMeta, OrderRecord, ParcelRecord } from '@/contract/records/order';
import { orderStatusDisplay } from '@/orders/rules/orderStatusDisplay';
import { parcelsTotalAndStatus } from '@/orders/rules/parcelsTotalAndStatus';
import { orderRows } from './orderRows';

const parcel = (status: string, amount: number, change: ParcelRecord = {}): ParcelRecord => ({
  status,
  reference_id: 'SL1',
  delivery_date: '2027-01-05',
  delivery_charges: '50',
  items: [{ quantity: 3, amount: { value: String(amount) } }],
  ...change,
});
const order = (meta: OrderMeta, ...parcels: ParcelRecord[]): OrderRecord => ({
  id: 'order-1',
  meta: JSON.stringify(meta),
  parcels,
});
const { DELIVERED, CANCELLED, APPROVED, PACKED, READY_TO_PACK } = orderStatusDisplay;

test.each([
  ['one that still comes counts', ['CANCELLED', 'DELIVERED', 'PACKED'], PACKED],
  ['without any, a delivered one counts', ['CANCELLED', 'DELIVERED'], DELIVERED],
  ['all are cancelled', ['CANCELLED', 'REJECTED'], CANCELLED],
  ['an unknown state counts as processing', ['SOMETHING', 'PENDING'], READY_TO_PACK],
  ['the parcel that has come furthest counts', ['SOMETHING', 'PACKED'], PACKED],
])('the state of an order with several parcels: %s', (_, statuses, expected) => {
  expect(parcelsTotalAndStatus(order({}, ...statuses.map((status) => parcel(status, 100)))).status).toBe(expected);
});

const coins = (amount: number): ParcelRecord => ({ payment: { method: 'tokara', amount } });

test.each<[string, OrderRecord, string[]]>([
  ['cash', order({}, parcel('APPROVED', 200)), ['SL1', 'Cash on delivery', '₱250.00']],
  [
    'coins for the goods, while the delivery is still to be paid',
    order({ points_to_use: 200 }, parcel('APPROVED', 200, coins(200))),
    ['SL1', 'Brivo Wallet', '₱250.00', '₱50.00'],
  ],
  [
    'coins for a part of the price after a deal',
    order({ points_to_use: 100, total_order_cart_promo_discount: 20 }, parcel('APPROVED', 200, coins(100))),
    ['SL1', 'Brivo Wallet at cash on delivery', '₱230.00', '₱130.00'],
  ],
  [
    'a card',
    order({}, parcel('APPROVED', 200, { payment: { method: 'card', amount: 250 } })),
    ['SL1', 'Credit o debit card', '₱250.00'],
  ],
  [
    'store credit, by its parcel alone',
    order({}, parcel('APPROVED', 200, { payment: { method: 'ledra', amount: 250 } })),
    ['SL1', 'Ledra', '₱250.00'],
  ],
  [
    'one of two suppliers has cancelled',
    order({}, parcel('CANCELLED', 300), parcel('APPROVED', 200)),
    ['SL1', 'Cash on delivery', '₱250.00'],
  ],
  [
    'one of two suppliers has delivered, and was paid',
    order({}, parcel('DELIVERED', 300), parcel('APPROVED', 200)),
    ['SL1', 'Cash on delivery', '₱600.00', '₱250.00'],
  ],
  ['no parcels, and a broken record', { id: 'order-1', meta: '{' }, ['order-1', 'Cash on delivery', '₱0.00']],
])('the card of an order shows %s', (_, one, expected) => {
  const rows = orderRows(one, parcelsTotalAndStatus(one), false).map(({ value }) => value);
  expect(rows.toSpliced(1, 1)).toEqual(expected);
});

test('the number, the date and the sum at the door are those of the parcel that still comes', () => {
  const delivered = parcel('DELIVERED', 300);
  const next = parcel('DISPATCHED', 200, { reference_id: 'SL2', delivery_date: '2027-01-08' });
  const one = order({}, delivered, next);
  const values = orderRows(one, parcelsTotalAndStatus(one), true).map(({ value }) => value);
  expect(values).toEqual(['SL2', 'Fri, Jan 8, 2027', 'Cash on delivery', '₱600.00', '₱250.00']);
});

test('an order that still waits for its number counts as less far than a placed one', () => {
  const pending = [parcel('PENDING', 1, { reference_id: '' }), parcel('PENDING', 1)];
  expect(parcelsTotalAndStatus(order({}, ...pending)).status).toBe(APPROVED);
});
