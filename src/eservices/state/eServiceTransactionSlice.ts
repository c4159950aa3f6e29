import type { EServiceTransactionEntry } from '@/contract/records/eServicePayment';
import { stateSlice } from '@/core/state/stateSlice';
import { THIRTY_MIN_UTC_TIME } from '@/core/values/dates';

type Transactions = readonly EServiceTransactionEntry[];

/** The order id that the app has given to a logged payment. */
export const orderId = ({ payload }: Pick<EServiceTransactionEntry, 'payload'>): unknown => {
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
    /** Removes a refused payment, so that the app doesn't wait for its result. */
    forgetTransaction: (state, { order_id }: { order_id: string }) => ({
      transactions: state.transactions.filter((entry) => orderId(entry) !== order_id),
    }),
    /** Removes the payments that are older than half an hour at the given time. */
    deleteEServiceTransactions: (state, { timestamp }: { timestamp: number }) => ({
      transactions: state.transactions.filter((entry) => timestamp - entry.timestamp <= THIRTY_MIN_UTC_TIME),
    }),
  }),
);

export const { updateEServiceTransactions, resetTransactions, forgetTransaction, deleteEServiceTransactions } =
  eServiceTransactionSlice.actions;
