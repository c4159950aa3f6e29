import type { SukiRecord } from '@/contract/records/customer';
import { canOwe, entriesOf, withEntries } from '@/storetools/rules/customers/creditTotals';
import { creditLedger } from './creditLedger';

/** The customers of the credit book with what each has taken and paid. */
export const getAssortedSukiCredit = async (sukis: readonly SukiRecord[]) => {
  const ledger = await creditLedger.getSukiTransactions();
  return sukis.filter(canOwe).map((suki) => withEntries(suki, entriesOf(suki, ledger)));
};

export const getSukiTransactionHistory = async <S extends SukiRecord>(suki: S) => ({
  ...suki,
  transactions: entriesOf(suki, await creditLedger.getSukiTransactions()),
});
