import type { CreditTransactionRecord } from '@/contract/records/credit';
import { billLines } from './billLines';
import { billPurchase } from './billPurchase';
import { isDay, transactionDays } from './transactionDays';

const line = (service_name: string, total_principal: number | string, total_interest = 0) => ({
  service_name,
  service_display_name: service_name,
  total_principal,
  total_interest,
});

test('a bill has the services that were used, by name, and its late fee last', () => {
  const lines = [line('load', '20.00'), line('late_fee', 0), line('goods', 0, 5), line('unused', '0')];
  expect(billLines(lines).map(({ service_name }) => service_name)).toEqual(['goods', 'load', 'late_fee']);
});

test('the purchases of a bill are grouped by day, the newest first', () => {
  const made = (id: number, transaction_date: string) => ({ id, transaction_date }) as CreditTransactionRecord;
  const made3 = [made(1, '2026-12-20 08:00:00'), made(2, '2026-12-22 09:00:00'), made(3, '2026-12-22 18:00:00')];
  const entries = transactionDays([...made3, made(4, '')], { due_date: '2026-12-24' });
  expect(entries.map((entry) => (isDay(entry) ? entry.dateKey : entry.id))).toEqual([
    ...['2026-12-24', 4, '2026-12-22', 3, 2],
    ...['2026-12-20', 1],
  ]);
});

test.each([
  ['a running bill, which has no number', -1, false],
  ['a numbered one', 12, true],
])('the purchase of %s', (_, id, isNumbered) => {
  const { amountInfo, selectedMerchant } = billPurchase({
    id,
    total_loan_amount: '600.50',
    credit_transaction_ids: '3,4',
  });
  expect(amountInfo).toMatchObject({ totalAmount: 600.5, modeValue: 600.5 });
  expect(selectedMerchant).toMatchObject({ billId: id, transactionIds: ['3', '4'], isCurrentBill: !isNumbered });
  expect(selectedMerchant?.name?.endsWith('#12')).toBe(isNumbered);
});
