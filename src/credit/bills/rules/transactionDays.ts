import type { CreditTransactionRecord, LedraBillRecord } from '@/contract/records/credit';
import { formatDate, getTimeFromDate } from '@/core/values/dates';
import { orderBy } from '@/core/values/orderBy';

interface DayOfBill {
  id: string;
  dateKey: string;
}
type BillEntry = DayOfBill | CreditTransactionRecord;

export const isDay = (entry: BillEntry): entry is DayOfBill => 'dateKey' in entry;

/**
 * Groups the purchases of a bill by day, the newest first. A purchase without a date is listed on the bill's due date.
 */
export const transactionDays = (
  transactions: readonly CreditTransactionRecord[],
  { due_date }: LedraBillRecord,
): readonly BillEntry[] => {
  const sorted = orderBy([...transactions], [({ transaction_date }) => -getTimeFromDate(transaction_date || due_date)]);
  const days = new Map<string, CreditTransactionRecord[]>();
  for (const one of sorted) {
    const day = formatDate(one.transaction_date || due_date);
    days.set(day, [...(days.get(day) ?? []), one]);
  }
  return [...days].flatMap(([dateKey, made]) => [{ id: `day-${dateKey}`, dateKey }, ...made]);
};
