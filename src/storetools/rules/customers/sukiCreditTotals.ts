import type { SukiCreditContact, SukiRecord, SukiTransaction } from '@/contract/records/customer';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';

/** Adds the customer's ledger entries and their sums to the customer's record. */
export const withEntries = <S extends SukiRecord>(suki: S, transactions: readonly SukiTransaction[]) => ({
  ...suki,
  transactions,
  totalDebit: sum(transactions.map(({ debit }) => debit)),
  totalCredit: sum(transactions.map(({ credit }) => credit)),
});

type Totals = Partial<Pick<SukiCreditContact, 'totalDebit' | 'totalCredit'>>;

/** The customer's debt. It is below 0 if the customer has paid too much. */
export const balanceOf = ({ totalDebit = 0, totalCredit = 0 }: Totals) =>
  roundNumberToTwoDecimals(totalDebit - totalCredit);

/** A customer in the credit book needs a name, and a number by which the ledger finds the customer. */
export const canBeInCreditBook = ({ first_name, last_name, phone_number }: SukiRecord) =>
  Boolean(first_name || last_name) && phone_number.length > 1;

const nameOf = ({ first_name, last_name }: SukiRecord) => `${first_name} ${last_name}`.trim().toLowerCase();

/** The ids of customers who have the same name as another customer. */
export const customersWithSameName = (sukis: readonly SukiRecord[]): ReadonlySet<string> => {
  const firstOf = new Map<string, string>();
  const found = new Set<string>();
  for (const suki of sukis) {
    const first = firstOf.get(nameOf(suki));
    if (first === undefined) firstOf.set(nameOf(suki), suki.id);
    else found.add(first).add(suki.id);
  }
  return found;
};

/** The ledger's entries by the customers' phone numbers. */
export const entriesByNumber = (ledger: readonly SukiTransaction[]) => {
  const entries = new Map<string, SukiTransaction[]>();
  for (const entry of ledger) {
    const known = entries.get(entry.phone_number);
    if (known) known.push(entry);
    else entries.set(entry.phone_number, [entry]);
  }
  return entries;
};

export const getTotalDebit = (contacts: readonly Totals[]) => sum(contacts.map(({ totalDebit }) => totalDebit));

/** The sum of all payments. If a customer has paid more than the debt, the extra money isn't counted. */
export const getTotalCredit = (contacts: readonly Totals[]) =>
  sum(contacts.map(({ totalCredit = 0, totalDebit = 0 }) => Math.min(totalCredit, totalDebit)));

/** The debt of all customers together. */
export const totalOwed = (contacts: readonly Totals[]) =>
  roundNumberToTwoDecimals(getTotalDebit(contacts) - getTotalCredit(contacts));

const lastTouched = ({ updated_at, created_at }: SukiTransaction) => updated_at || created_at;

/**
 * Sorts by the last change, the newest first. If two entries changed in the same second, the one that was added last
 * comes first.
 */
export const newestFirst = (transactions: readonly SukiTransaction[]) =>
  orderBy([...transactions].reverse(), [lastTouched], ['desc']);
