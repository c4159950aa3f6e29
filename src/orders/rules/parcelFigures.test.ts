import type { OrderRecord, ParcelPayment, ParcelRecord } from '@/contract/records/order';
import { type ParcelFigures, parcelFigures } from './parcelFigures';

const fee = (amount: number, adjusted_amount = 0) => ({ amount, adjusted_amount });
const saved = (total_order_cart_promo_discount: number) => JSON.stringify({ total_order_cart_promo_discount });
const twoParcels: OrderRecord = { meta: saved(80), parcels: [{}, {}] };

test.each<[string, ParcelPayment, Partial<ParcelFigures>, ParcelRecord?, OrderRecord?]>([
  ['cash', { method: 'COD', amount: 952 }, { savings: 48, fees: 94, total: 1046, paid: 0, atTheDoor: 1046 }],
  [
    'coins for a part',
    { method: 'tokara', amount: 500, fee: null as never, discount: null as never },
    { total: 1046, paid: 500, atTheDoor: 546, refund: 0 },
  ],
  [
    'a card with a promotion, and a fee that is not part of the sums',
    { method: 'card', amount: 902, discount: { amount: 50 }, fee: fee(20) },
    { savings: 98, total: 996, paid: 902, atTheDoor: 94, paymentFee: 20, refund: 0 },
  ],
  [
    'a card whose promotion gives less after goods ran out',
    { method: 'card', amount: 902, adjusted_amount: 912, discount: { amount: 50, adjusted_amount: 40 } },
    { savings: 88, total: 1006, atTheDoor: 94 },
  ],
  [
    'a card that gets a part back',
    { method: 'card', amount: 1152, adjusted_amount: 952, fee: fee(20, 16) },
    { total: 1046, paid: 952, atTheDoor: 94, paymentFee: 16, refund: 204 },
  ],
  [
    'coins, after goods ran out and a deal covers the rest',
    { method: 'tokara', amount: 952, adjusted_amount: 0 },
    { savings: 1000, total: 94, paid: 0, atTheDoor: 94, refund: 0 },
    { meta: saved(1050) },
  ],
  [
    'a card, after goods ran out and a deal covers the rest',
    { method: 'card', amount: 952, adjusted_amount: 0, fee: fee(20) },
    { total: 94, paid: 0, atTheDoor: 94, paymentFee: 0, refund: 972 },
    { meta: saved(1000) },
  ],
  [
    'coins, after all goods but a free one ran out',
    { method: 'tokara', amount: 950, adjusted_amount: 0 },
    { goods: 0, savings: 0, total: 94, paid: 0, atTheDoor: 94 },
    {
      items: [
        { quantity: 0, amount: { value: '0.00' } },
        { quantity: 1, amount: { value: '0.00' } },
      ],
    },
  ],
  [
    'coins, for goods whose prices the service leaves out',
    { method: 'tokara', amount: 950 },
    { goods: 0, paid: 950, atTheDoor: 0 },
    { items: [{ quantity: 1 }] },
  ],
  [
    'a card for a cancelled parcel',
    { method: 'card', amount: 952, fee: fee(20) },
    { fees: 0, total: 952, atTheDoor: 0, refund: 972 },
    { status: 'CANCELLED' },
  ],
  [
    'a card that was never charged',
    { method: 'card', amount: 0, fee: fee(20) },
    { paid: 0, atTheDoor: 0, refund: 0 },
    { status: 'CANCELLED' },
  ],
  ['cash for a cancelled parcel', { method: 'COD', amount: 952 }, { atTheDoor: 0, refund: 0 }, { status: 'REJECTED' }],
  ['one of two parcels with its share', { method: 'COD' }, { savings: 30 }, { meta: saved(30) }, twoParcels],
])('%s', (_, payment, expected, change = {}, order = { meta: saved(48) }) => {
  const items = [{ amount: { value: '700.10' } }, { amount: { value: '299.90' } }];
  const parcel = { status: 'APPROVED', items, delivery_charges: 64, priority_fee: 30, payment, ...change };
  expect(parcelFigures(parcel, order)).toMatchObject({ goods: 1000, ...expected });
});

test.each([
  ['by their prices', undefined, [83.33, 83.34, 83.33]],
  ['by their prices if the app knows of no savings', { 1: 0, 2: 0, 3: 0 }, [83.33, 83.34, 83.33]],
  ['as the owner saw them when ordering', { 1: 20, 3: 30 }, [80, 100, 70]],
])('if only the order names its savings, its parcels share them %s', (_, savings, totals) => {
  const parcels = ['1', '2', '3'].map((merchant_id) => ({ merchant_id, items: [{ amount: { value: '100' } }] }));
  const order = { meta: JSON.stringify({ total_order_cart_promo_discount: 50, savings }), parcels };
  expect(parcels.map((parcel) => parcelFigures(parcel, order).total)).toEqual(totals);
});

test.each([
  ['one supplier', { 1: 20 }, [80]],
  ['two suppliers', { 1: 20, 2: 30 }, [80, 70]],
])('savings that only the app has written into an order still count for %s', (_, savings, totals) => {
  const parcels = Object.keys(savings).map((merchant_id) => ({ merchant_id, items: [{ amount: { value: '100' } }] }));
  const order = { meta: JSON.stringify({ savings }), parcels };
  expect(parcels.map((parcel) => parcelFigures(parcel, order).total)).toEqual(totals);
});
