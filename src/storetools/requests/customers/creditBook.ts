import type { SukiRecord } from '@/contract/records/customer';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { canBeInCreditBook, entriesByNumber, withEntries } from '@/storetools/rules/customers/sukiCreditTotals';
import { sukiCreditLedger } from './sukiCreditLedger';

/** The customers of the credit book, each with debts and payments. */
export const getAssortedSukiCredit = async (sukis: readonly SukiRecord[]) => {
  const entries = entriesByNumber(await sukiCreditLedger.getSukiTransactions());
  const numbers = new Set(sukis.map(({ phone_number }) => phone_number));
  // An unknown customer in the ledger was added on another phone of the store. So load the customers again.
  if ([...entries.keys()].some((number) => !numbers.has(number))) {
    emitAppEvent(appEventChannels.ON_REFRESH_GET_SUKI_LIST);
  }
  return sukis.filter(canBeInCreditBook).map((suki) => withEntries(suki, entries.get(suki.phone_number) ?? []));
};

export const getSukiTransactionHistory = async <S extends SukiRecord>(suki: S) => ({
  ...suki,
  transactions: entriesByNumber(await sukiCreditLedger.getSukiTransactions()).get(suki.phone_number) ?? [],
});
