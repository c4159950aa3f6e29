import type { SukiTransaction } from '@/contract/records/customer';
import { dateFormats } from '@/core/values/dateFormats';
import { currentLocalDate, currentUtcDate, formatDate } from '@/core/values/dates';

const { yyyyMmDd, yyyyMmDdHhMmSs, mmmmDdYyyy, ll } = dateFormats;

/** The fields of the form for a new or corrected entry. */
export interface EntryForm {
  amount: string;
  /** As the form shows it: "Jan 5, 2027". */
  date: string;
  otherDetails: string;
}

interface NewEntry {
  form: EntryForm;
  phone_number: string;
  /** True if the customer buys on credit, false for a payment. */
  isAvailCredit: boolean;
  /** The customer's debt before this entry. */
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

/** The day on which a debt is due. For a payment, it is the day of the payment. */
export const dayOf = (entry: SukiTransaction) =>
  isCredit(entry) ? entry.due_date : currentLocalDate(entry.created_at, yyyyMmDd, yyyyMmDdHhMmSs);

export const toForm = (entry: SukiTransaction): EntryForm => ({
  amount: String(amountOf(entry)),
  date: formatDate(dayOf(entry), ll),
  otherDetails: entry.remarks,
});

/** The entry with the changes from the form. */
export const corrected = (entry: SukiTransaction, { amount, date, otherDetails }: EntryForm): SukiTransaction => ({
  ...entry,
  ...amountsOf(isCredit(entry), Number(amount)),
  due_date: toDay(date),
  remarks: otherDetails,
  updated_at: currentUtcDate(yyyyMmDdHhMmSs),
});

/** Returns only the changed fields of an entry, because another phone may have corrected the others. */
export const changedFieldsOf = (before: SukiTransaction, { documentId, account_id, ...after }: SukiTransaction) => ({
  documentId,
  account_id,
  ...(Object.fromEntries(
    Object.entries(after).filter(([field, value]) => value !== before[field as keyof SukiTransaction]),
  ) as Partial<SukiTransaction>),
});
