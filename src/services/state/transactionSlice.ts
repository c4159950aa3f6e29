import { stateSlice } from '@/core/state/stateSlice';

/** A payment that the back end makes only after the owner has verified it. */
interface TransactionState {
  isAuthorizeTransaction: boolean;
  isTransactionAuthorized: boolean;
  transactionRespone: Record<string, unknown>;
  transactionType: string;
  endpoint: string;
  service: string;
}

const initialState: TransactionState = {
  isAuthorizeTransaction: false,
  isTransactionAuthorized: false,
  transactionRespone: {},
  transactionType: '',
  endpoint: '',
  service: '',
};

export const transactionSlice = stateSlice('transactionReducer', initialState, (merge) => ({ transaction: merge }));

export const { transaction } = transactionSlice.actions;
