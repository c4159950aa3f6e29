import { processActivityDetailsData } from './activityDetails';
import { toCoinEntry } from './toCoinEntry';

test.each<[string, Record<string, string>, string | undefined, string]>([
  ['in the action', { ticket_id: 'T1' }, undefined, 'T1'],
  ['in the activity', {}, 'T2', 'T2'],
  ['nowhere', {}, undefined, ''],
])(
  'a report about coins has all details of their entry, and its ticket is found %s',
  (_, parameters, ticket_id, ticketId) => {
    const { data } = processActivityDetailsData({
      data: {
        account_id: 7,
        provider_name: "Neneng's Store",
        txn_date_time_ph: '2026-12-23 13:05:00',
        txn_amount: '-20',
        total_amount_paid: '20',
        additional_data: JSON.stringify({ loyalty_point_id: '9', ticket_id }),
      },
    });
    expect(toCoinEntry(data, { key: 'report_issue', parameters })).toMatchObject({
      id: '9',
      accountId: 7,
      uiHeader: "Neneng's Store",
      debit: '20',
      ticketId,
      created_at_local: '2026-12-23 13:05:00',
    });
  },
);
