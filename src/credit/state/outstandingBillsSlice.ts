import type { LedraBillRecord } from '@/contract/records/credit';
import { stateSlice } from '@/core/state/stateSlice';

interface OutstandingBillsState {
  unpaid: number;
  loading: boolean;
  billsSortedByDate: Readonly<Record<string, readonly LedraBillRecord[]>>;
  /** Despite its name, this has the three bills with the earliest due dates, even if they aren't overdue. */
  overdueBills: readonly LedraBillRecord[];
  overdueAmount: number | undefined;
  isListEmpty: boolean | undefined;
  /** True if the last request has failed. Then there may be bills that the app doesn't know. */
  failed: boolean;
}

const initialState: OutstandingBillsState = {
  unpaid: 0,
  loading: false,
  billsSortedByDate: {},
  overdueBills: [],
  overdueAmount: undefined,
  isListEmpty: undefined,
  failed: false,
};

export const outstandingBillsSlice = stateSlice('outstandingBillsReducer', initialState, (merge) => ({
  updateOutstandingBills: merge,
}));

export const { updateOutstandingBills } = outstandingBillsSlice.actions;
