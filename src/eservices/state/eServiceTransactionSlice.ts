import type { EServiceTransactionEntry } from '@/contract/records/eService';
import { stateSlice } from '@/core/stateSlice';

type Transactions = readonly EServiceTransactionEntry[];

const KEPT_FOR = 30 * 60 * 1000;

const orderId = ({ payload }: EServiceTransactionEntry): unknown => {
  try {
    return JSON.parse(payload)?.order_id;
  } catch {
    return undefined;
  }
};

export const eServiceTransactionSlice = stateSlice(
  'eServiceTransactionsReducer',
  { transactions: [] as Transactions },
  (merge) => ({
    updateEServiceTransactions: (state, { transactions }: { transactions: Transactions }) => ({
      transactions: [
        ...new Map([...state.transactions, ...transactions].map((entry) => [orderId(entry), entry])).values(),
      ],
    }),
    resetTransactions: merge,
    /** Forgets what is older than half an hour at the given time. */
    deleteEServiceTransactions: (state, { timestamp }: { timestamp: number }) => ({
      transactions: state.transactions.filter((entry) => timestamp - entry.timestamp <= KEPT_FOR),
    }),
  }),
);

export const { updateEServiceTransactions, resetTransactions, deleteEServiceTransactions } =
  eServiceTransactionSlice.actions;
