import { type ParcelIds, shownParcel } from './shownParcel';

const parcels = [
  { id: '1', reference_id: '' },
  { id: '2', reference_id: 'SL2' },
];

test.each<[string, ParcelIds, string]>([
  ['an activity without a number', { merchantOrderId: '2' }, '2'],
  ['an activity with both', { merchantOrderId: '2', fmcgOrderId: 'SL2' }, '2'],
  ['a link with the number', { fmcgOrderId: 'SL2' }, '2'],
  ['an order of its own', { merchantOrderId: '', fmcgOrderId: '' }, '1'],
  ['something unknown', { fmcgOrderId: 'SL9' }, '1'],
])('%s shows its parcel', (_, ids, expected) => {
  expect(shownParcel(parcels, ids)?.id).toBe(expected);
});

test('a link to an order with a refused and a delivered parcel shows the one that still comes', () => {
  const states = ['REJECTED', 'DELIVERED', 'PENDING', 'DISPATCHED'];
  const ofOrder = states.map((status) => ({ id: status, status, reference_id: 'SL1' }));
  expect(shownParcel(ofOrder, {})?.id).toBe('DISPATCHED');
});
