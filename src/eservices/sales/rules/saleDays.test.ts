import { saleTime, toSaleRows } from './saleDays';

test('sales are grouped by day, and keep their order', () => {
  const sales = ['Mon Jan 15 2024 14:30:00', 'Mon Jan 15 2024 08:05:00', 'Sun Jan 14 2024 00:10:00'].map(
    (txn_date_time_ph, id) => ({ id, txn_date_time_ph }),
  );
  expect(toSaleRows(sales).map((row) => ('heading' in row ? row.heading : saleTime(row)))).toEqual([
    'Monday, January 15, 2024',
    '15 Jan • 2:30 PM',
    '15 Jan • 8:05 AM',
    'Sunday, January 14, 2024',
    '14 Jan • 12:10 AM',
  ]);
});
