import type { SukiRecord } from '@/contract/records/customer';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { canBeInCreditBook, entriesOf, withEntries } from '@/storetools/rules/customers/sukiCreditTotals';
import { sukiCreditLedger } from './sukiCreditLedger';

/** The customers of the credit book, each with debts and payments. */
export const getAssortedSukiCredit = async (sukis: readonly SukiRecord[]) => {
  const ledger = await sukiCreditLedger.getSukiTransactions();
  const numbers = new Set(sukis.map(({ phone_number }) => phone_number));
  // An unknown customer in the ledger was added on another phone of the store. So load the customers again.
  if (ledger.some(({ phone_number }) => !numbers.has(phone_number))) {
    emitAppEvent(appEventChannels.ON_REFRESH_GET_SUKI_LIST);
  }
  return sukis.filter(canBeInCreditBook).map((suki) => withEntries(suki, entriesOf(suki, ledger)));
};

export const getSukiTransactionHistory = async <S extends SukiRecord>(suki: S) => ({
  ...suki,
  transactions: entriesOf(suki, await sukiCreditLedger.getSukiTransactions()),
});
