import { activityStage, getActivityDetailsIds, processActivityDetailsData } from './activityDetails';

test.each([
  [{ activityId: 7, userReferenceNo: 'SL1' }, { id: 7 }],
  [
    { merchantOrderId: '9', providerName: 'Huni', userReferenceNo: 'SL1' },
    { merchant_order_id: '9', provider_name: 'Huni' },
  ],
  [{ merchantOrderId: '9', userReferenceNo: 'SL1' }, { user_reference_no: 'SL1' }],
  [{ merchantOrderId: '9' }, undefined],
])('an activity opened by %j is loaded by one identity', (opened, ids) => {
  expect(getActivityDetailsIds(opened)).toEqual(ids);
});

test.each([
  ['with an apostrophe', '{"name":"Neneng\'s"}', { name: "Neneng's" }],
  ['in single quotes', "{'ticket_id':'T1'}", { ticket_id: 'T1' }],
  ['that cannot be read', 'ticket', {}],
])('reads further data %s', (_, additional_data, read) => {
  expect(processActivityDetailsData({ data: { additional_data } }).data.additional_data).toEqual(read);
});

test('shows what the template has for the state of the activity', () => {
  const shown = processActivityDetailsData({
    data: { app_status: 'IN_PROGRESS', txn_amount: '50', txn_date_time_ph: '2026-12-23 13:05:00' },
    meta: {
      template: {
        status: '$app_status',
        summary: { header: '$provider_name', sub_header: '₱$txn_amount' },
        details: [
          {
            name: 'Payment',
            fields: [
              { name: 'Date', value: '$txn_date_time_ph' },
              { name: 'Refund', value: '1', enabled_status: ['Failed'] },
            ],
          },
        ],
        actions: [{ key: 'report_issue' }, { key: 'view_receipt', enabled_status: ['Successful'] }],
      },
      mappings: { status: { 'In Progress': { header: 'Almost there' } } },
    },
  });
  expect(shown).toMatchObject({
    netAmount: '₱50.00',
    activityStatus: { header: 'Almost there' },
    activityDetailsData: [
      { detailsFields: [{ displayValue: 'December 23, 2026 01:05 PM', isEnabled: true }, { isEnabled: false }] },
    ],
    activityActions: [{ key: 'report_issue' }],
  });
});

test('an unknown state counts as pending', () => {
  expect(['SUCCESSFUL', 'FAILED', 'UNSUCCESSFUL', undefined].map(activityStage)).toEqual([
    'SUCCESS',
    'FAILED',
    'PENDING',
    'PENDING',
  ]);
});
