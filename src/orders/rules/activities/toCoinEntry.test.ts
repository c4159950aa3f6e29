import { processActivityDetailsData } from './activityDetails';
import { toCoinEntry } from './toCoinEntry';

test.each<[string, Record<string, string>, string | undefined, string]>([
  ['in the action', { ticket_id: 'T1' }, undefined, 'T1'],
  ['in the activity', {}, 'T2', 'T2'],
  ['nowhere', {}, undefined, ''],
  ['nowhere, though the template asks for it', { ticket_id: '$additional_data.ticket_id' }, undefined, ''],
  ['in the activity, because the action has none', { ticket_id: '' }, 'T2', 'T2'],
])(
  'a report about coins has all details of their entry, and its ticket is found %s',
  (_, parameters, ticket_id, ticketId) => {
    const { data, activityActions } = processActivityDetailsData({
      meta: { template: { actions: [{ key: 'report_issue', parameters }] } },
      data: {
        account_id: 7,
        provider_name: "Neneng's Store",
        txn_date_time_ph: '2026-12-23 13:05:00',
        txn_amount: '-20',
        total_amount_paid: '20',
        additional_data: JSON.stringify({ loyalty_point_id: '9', ticket_id }),
      },
    });
    expect(toCoinEntry(data, activityActions[0]!)).toMatchObject({
      id: '9',
      accountId: 7,
      uiHeader: "Neneng's Store",
      debit: '20',
      ticketId,
      created_at_local: '2026-12-23 13:05:00',
    });
  },
);
