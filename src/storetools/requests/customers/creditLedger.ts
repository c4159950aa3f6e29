import type { SukiTransaction } from '@/contract/records/customer';

type NewTransaction = Omit<SukiTransaction, 'account_id' | 'documentId'>;

const unreachable = () => Promise.reject(new Error("The store's credit book can't be reached."));

/** What the store's customers took and paid. Nothing else knows where the entries are kept. */
export const creditLedger = {
  /** Gives the entry as it is stored. */
  addSukiTransaction: (_: { transaction: NewTransaction }): Promise<SukiTransaction> => unreachable(),
  /** Takes the whole entry as it was read, with its changes. Refused for an entry of another store. */
  updateSukiTransaction: (_: { transaction?: SukiTransaction }): Promise<Pick<SukiTransaction, 'documentId'>> =>
    unreachable(),
  getSukiTransactions: (): Promise<readonly SukiTransaction[]> => unreachable(),
};
