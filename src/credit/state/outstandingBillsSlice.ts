import { stateSlice } from '@/core/stateSlice';

export interface OutstandingBill {
  total_loan_amount: number;
  [field: string]: unknown;
}

interface OutstandingBillsState {
  unpaid: number;
  loading: boolean;
  billsSortedByDate: Readonly<Record<string, readonly OutstandingBill[]>>;
  /** The three bills due first. */
  overdueBills: readonly OutstandingBill[];
  overdueAmount: number | undefined;
  isListEmpty: boolean | undefined;
}

const initialState: OutstandingBillsState = {
  unpaid: 0,
  loading: false,
  billsSortedByDate: {},
  overdueBills: [],
  overdueAmount: undefined,
  isListEmpty: undefined,
};

export const outstandingBillsSlice = stateSlice('outstandingBillsReducer', initialState, (merge) => ({
  updateOutstandingBills: merge,
}));

export const { updateOutstandingBills } = outstandingBillsSlice.actions;
