import type { EServiceTransactionEntry } from '@/contract/records/eServicePayment';
import {
  deleteEServiceTransactions,
  eServiceTransactionSlice,
  updateEServiceTransactions,
} from './eServiceTransactionSlice';

const entry = (order_id: string, status: string, timestamp = 0) =>
  ({ payload: JSON.stringify({ order_id }), status, timestamp }) as EServiceTransactionEntry;

test('a payment is logged once, with its latest status, for half an hour', () => {
  const transactions = [entry('a', 'PROGRESS', 0), entry('b', 'PROGRESS', 1)];
  const merged = eServiceTransactionSlice.reducer(
    { transactions },
    updateEServiceTransactions({ transactions: [entry('a', 'DONE', 0)] }),
  );
  expect(merged.transactions.map(({ status }) => status)).toEqual(['DONE', 'PROGRESS']);

  const timestamp = 30 * 60 * 1000 + 1;
  expect(eServiceTransactionSlice.reducer(merged, deleteEServiceTransactions({ timestamp })).transactions).toEqual([
    entry('b', 'PROGRESS', 1),
  ]);
});
