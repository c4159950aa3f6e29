import type { SukiTransaction } from '@/contract/records/customer';
import { dateFormats } from '@/core/values/dateFormats';
import { currentLocalDate, currentUtcDate, formatDate } from '@/core/values/dates';

const { yyyyMmDd, yyyyMmDdHhMmSs, mmmmDdYyyy, ll } = dateFormats;

/** The fields of the form in which an entry is written down or corrected. */
export interface EntryForm {
  amount: string;
  /** As the form shows it: "Jan 5, 2027". */
  date: string;
  otherDetails: string;
}

interface NewEntry {
  form: EntryForm;
  phone_number: string;
  /** The customer takes something; else it is a payment. */
  isAvailCredit: boolean;
  /** What was owed before. */
  outstandingDue: number;
}

const amountsOf = (isCredit: boolean, amount: number) => ({
  debit: isCredit ? amount : 0,
  credit: isCredit ? 0 : amount,
});

const toDay = (written: string) => formatDate(written, yyyyMmDd, mmmmDdYyyy);

export const newEntry = ({ form, phone_number, isAvailCredit, outstandingDue }: NewEntry) => {
  const amount = Number(form.amount);
  return {
    phone_number,
    ...amountsOf(isAvailCredit, amount),
    created_at: currentUtcDate(yyyyMmDdHhMmSs),
    due_date: toDay(form.date),
    remarks: form.otherDetails,
    outstandingDue: outstandingDue + (isAvailCredit ? amount : -amount),
  };
};

export const isCredit = ({ debit }: Pick<SukiTransaction, 'debit'>) => Boolean(debit);

export const amountOf = (entry: SukiTransaction) => (isCredit(entry) ? entry.debit : entry.credit);

/** When it is to be paid, or the owner's own day on which it was. */
export const dayOf = (entry: SukiTransaction) =>
  isCredit(entry) ? entry.due_date : currentLocalDate(entry.created_at, yyyyMmDd, yyyyMmDdHhMmSs);

export const toForm = (entry: SukiTransaction): EntryForm => ({
  amount: String(amountOf(entry)),
  date: formatDate(dayOf(entry), ll),
  otherDetails: entry.remarks,
});

/** The entry as it was, with what the form may change. */
export const corrected = (entry: SukiTransaction, { amount, date, otherDetails }: EntryForm): SukiTransaction => ({
  ...entry,
  ...amountsOf(isCredit(entry), Number(amount)),
  due_date: toDay(date),
  remarks: otherDetails,
  updated_at: currentUtcDate(yyyyMmDdHhMmSs),
});

/** What of a corrected entry is to be written: the rest may have been corrected on another phone. */
export const changesOf = (before: SukiTransaction, { documentId, account_id, ...after }: SukiTransaction) => ({
  documentId,
  account_id,
  ...(Object.fromEntries(
    Object.entries(after).filter(([field, value]) => value !== before[field as keyof SukiTransaction]),
  ) as Partial<SukiTransaction>),
});
