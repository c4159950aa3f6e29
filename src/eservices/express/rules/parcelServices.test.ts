import { parcelServices } from './parcelServices';

const open = { id: 1, name: 'vantiro', is_active: true, is_enabled: true, is_blocked: false };
const padala = { ...open, show_orders: true, merchant_type: 'Vantiro Padala' };
const pickUp = { ...open, is_scannable: true, merchant_type: 'delivery' };

test.each([
  ['a merchant that sends parcels', [padala], [true, true, false]],
  ['a pick-up point without orders', [pickUp], [false, false, true]],
  ['both merchants', [pickUp, padala], [true, true, true]],
  ['blocked merchants', [padala, pickUp].map((merchant) => ({ ...merchant, is_blocked: true })), [false, false, false]],
  ['no merchants', undefined, [false, false, false]],
])('the parcel services of a store with %s', (_, merchants, expected) => {
  expect(Object.values(parcelServices(merchants))).toEqual(expected);
});
