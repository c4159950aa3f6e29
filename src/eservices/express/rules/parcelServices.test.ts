import { parcelServices } from './parcelServices';

const open = { id: 1, name: 'vantiro', is_active: true, is_enabled: true, is_blocked: false };
const padala = { ...open, show_orders: true, merchant_type: 'Vantiro Padala' };
const pickUp = { ...open, is_scannable: true, merchant_type: 'delivery' };

test.each([
  ['who sends', [padala], [true, true, false]],
  ['a pick-up point that shows no orders', [pickUp], [false, false, true]],
  ['both', [pickUp, padala], [true, true, true]],
  ['blocked ones', [padala, pickUp].map((merchant) => ({ ...merchant, is_blocked: true })), [false, false, false]],
  ['nobody', undefined, [false, false, false]],
])('a store works with %s', (_, merchants, expected) => {
  expect(Object.values(parcelServices(merchants))).toEqual(expected);
});
