import type { SukiCreditContact, SukiRecord, SukiTransaction } from '@/contract/records/customer';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';

/** The customer with these entries of the ledger, and what they come to. */
export const withEntries = <S extends SukiRecord>(suki: S, transactions: readonly SukiTransaction[]) => ({
  ...suki,
  transactions,
  totalDebit: sum(transactions.map(({ debit }) => debit)),
  totalCredit: sum(transactions.map(({ credit }) => credit)),
});

type Totals = Partial<Pick<SukiCreditContact, 'totalDebit' | 'totalCredit'>>;

/** What a customer owes; below 0, what was paid too much. */
export const balanceOf = ({ totalDebit = 0, totalCredit = 0 }: Totals) =>
  roundNumberToTwoDecimals(totalDebit - totalCredit);

/** A number alone ties entries to a customer: one who has none has no place in the credit book. */
export const canOwe = ({ first_name, last_name, phone_number }: SukiRecord) =>
  Boolean(first_name || last_name) && phone_number.length > 1;

const nameOf = ({ first_name, last_name }: SukiRecord) => `${first_name} ${last_name}`.trim().toLowerCase();

/** The ids of those whose name alone doesn't tell who they are. */
export const namesakes = (sukis: readonly SukiRecord[]): ReadonlySet<string> => {
  const firstOf = new Map<string, string>();
  const found = new Set<string>();
  for (const suki of sukis) {
    const first = firstOf.get(nameOf(suki));
    if (first === undefined) firstOf.set(nameOf(suki), suki.id);
    else found.add(first).add(suki.id);
  }
  return found;
};

export const entriesOf = ({ phone_number }: Pick<SukiRecord, 'phone_number'>, ledger: readonly SukiTransaction[]) =>
  ledger.filter((entry) => entry.phone_number === phone_number);

export const getTotalDebit = (contacts: readonly Totals[]) => sum(contacts.map(({ totalDebit }) => totalDebit));

/** What was paid. More than a customer has taken lowers nobody else's debt. */
export const getTotalCredit = (contacts: readonly Totals[]) =>
  sum(contacts.map(({ totalCredit = 0, totalDebit = 0 }) => Math.min(totalCredit, totalDebit)));

/** What all customers together owe the store. */
export const totalOwed = (contacts: readonly Totals[]) =>
  roundNumberToTwoDecimals(getTotalDebit(contacts) - getTotalCredit(contacts));

const lastTouched = ({ updated_at, created_at }: SukiTransaction) => updated_at || created_at;

/** The newest first; of two within one second, the one that was added last. */
export const newestFirst = (transactions: readonly SukiTransaction[]) =>
  orderBy([...transactions].reverse(), [lastTouched], ['desc']);
