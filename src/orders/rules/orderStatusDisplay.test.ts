import { isOrderCancellable, orderStatusDisplay, parcelStatus } from './orderStatusDisplay';

test.each<[string, { status?: string; reference_id?: string }, keyof typeof orderStatusDisplay, boolean]>([
  ['without a number yet', { status: 'PENDING' }, 'EXCLUSIVE_LOCAL_PENDING', false],
  ['with a number', { status: 'PENDING', reference_id: '2001' }, 'APPROVED', true],
  ['placed', { status: 'APPROVED' }, 'APPROVED', true],
  ['being picked', { status: 'PICKING_STARTED', reference_id: '2001' }, 'READY_TO_PACK', false],
  ['in a state that this version does not know', { status: 'AT_THE_GATE' }, 'READY_TO_PACK', false],
  ['rejected', { status: 'REJECTED' }, 'CANCELLED', false],
])('a parcel %s', (_, parcel, display, canBeCancelled) => {
  expect(parcelStatus(parcel)).toBe(orderStatusDisplay[display]);
  expect(isOrderCancellable(parcelStatus(parcel).name)).toBe(canBeCancelled);
});

test('states that are shown differently have different names', () => {
  const displays = new Set(Object.values(orderStatusDisplay));
  expect(new Set([...displays].map(({ name }) => name)).size).toBe(displays.size);
});
