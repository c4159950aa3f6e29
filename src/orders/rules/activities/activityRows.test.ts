import type { ActivityRecord } from '@/contract/records/activity';
import { groupActivityListByTxnDate, toListed } from './activityRows';

const templates = {
  mappings: {
    status: {
      PENDING: { text_value: 'Placed', color: '#fff' },
      CANCELLED: { text_value: 'Cancelled' },
      REJECTED: { text_value: 'Rejected' },
      Done: {},
    },
    activity: { ORDER: { text: 'Order $user_reference_no' }, TELCO: { title: 'Load', text: '$product_offering' } },
  },
};
const order = { category: 'myOrders', product_offering: 'ORDER', provider_name: 'Kanto', templates };
const costs = { total_amount_paid: '1000', additional_data: '{"order_id":"7b1e","delivery_charges":"50"}' };

test.each<[string, ActivityRecord, object]>([
  [
    'an order without a number',
    { ...order, ...costs, app_status: 'APPROVED' },
    { statusText: 'Naghihintay', activityMap: 'Order \n7b1e', activityItemTitle: 'Kanto', amount: '₱1,050.00' },
  ],
  [
    'a cancelled one without a number',
    { ...order, ...costs, app_status: 'CANCELLED' },
    { statusText: 'Cancelled', amount: '₱1,000.00' },
  ],
  [
    'one that its supplier has rejected before it had a number',
    { ...order, ...costs, app_status: 'REJECTED' },
    { statusText: 'Rejected' },
  ],
  [
    'one with its number, paid in part',
    {
      ...order,
      app_status: 'PENDING',
      user_reference_no: 'SL1',
      total_amount_paid: '1000',
      additional_data: '{"order_id":5,"delivery_charges":"50","points_to_use":"300"}',
    },
    {
      ...{ statusText: 'Placed', statusColor: '#fff', activityMap: 'Order SL1', amount: '₱1,050.00', due: /750/ },
      order_id: '5',
    },
  ],
  [
    'one whose card payment the bank has yet to confirm',
    { ...order, ...costs, app_status: 'PAYMENT_PENDING', payment_method: 'card' },
    { amount: '₱1,050.00' },
  ],
  [
    'one that is paid by card',
    { ...order, ...costs, app_status: 'APPROVED', payment_method: 'card' },
    { amount: '₱1,050.00', due: /₱50/ },
  ],
  ['a payment without a state', { category: 'myDUridu', app_status: null as never, templates }, { statusText: null }],
  [
    'a load in a state that has no words',
    { category: 'myDUridu', subcategory: 'TELCO', product_offering: 'Regular 50', app_status: 'ODD', templates },
    { statusText: null, activityMap: 'Regular 50', activityItemTitle: 'Load' },
  ],
  [
    'coins that left',
    { category: 'myTokara', txn_amount: '-50.00', total_amount_paid: '50.00' },
    { amount: '-₱50.00' },
  ],
  [
    'coins that left, with two negative amounts',
    { category: 'myTokara', txn_amount: '-50.00', total_amount_paid: '-50.00' },
    { amount: '-₱50.00' },
  ],
  ['a kind without a template', { provider_name: 'Huni' }, { statusText: null, activityItemTitle: 'Huni', day: '' }],
])('the card of %s', (_, activity, { due, ...expected }: { due?: RegExp }) => {
  const card = toListed(activity);
  expect(card).toMatchObject(expected);
  if (due) expect(card.due).toMatch(due);
  else expect(card.due).toBeUndefined();
});

test('activities of the same day are grouped below their date', () => {
  const at = (id: number, txn_date_time_ph?: string) => toListed({ id, txn_date_time_ph });
  const rows = groupActivityListByTxnDate([
    at(1, '2026-12-23 23:50:00'),
    at(2, '2026-12-22 08:00:00'),
    at(3, '2026-12-23 00:10:00'),
    at(4),
  ]);
  expect(rows.map(({ id }) => id)).toEqual([
    ...['Wednesday December 23, 2026', 1, 3],
    ...['Tuesday December 22, 2026', 2, 4],
  ]);
});
