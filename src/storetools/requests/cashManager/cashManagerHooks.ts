import type { CashManagerExpense, DailyCashRecord, ExpensePage, RevenueReport } from '@/contract/records/cashManager';
import type { Numeric } from '@/contract/records/values';
import type { RequestFailure } from '@/services/requests/requestFailure';

interface Callbacks<Result> {
  onCompleted?: (result: Result) => unknown;
  /** After a toast has told the owner. */
  onError?: (failure: RequestFailure) => unknown;
}

export interface CashOnHand {
  cash: Numeric | null;
  cashUpdatedAt: string | null;
}

export interface NewExpense {
  amount?: Numeric;
  /** Spent or planned. */
  type?: string;
  /** As "2027-01-05". */
  date?: string;
  category?: string;
  details?: string;
}

/** The page's day is each entry's date, and the type that of the request. */
export type ExpensesOfDay = Required<ExpensePage> & { expenses: readonly CashManagerExpense[]; type: string };

// What a record leaves out is sent as null.
const run = async <Sent>(_: Sent) => {};

export const useGetCashOnHand = (_: Callbacks<CashOnHand> = {}) => ({
  getStoreCashOnHand: async () => {},
  loadingGetStoreCashOnHand: false,
});

export const useUpdateCashOnHand = (_: Callbacks<CashOnHand> = {}) => ({
  runUpsertStoreCashOnHand: run<{ cash?: Numeric }>,
  loadingUpdateCashOnHand: false,
});

export const useGetExpensesByDateType = (_: Callbacks<ExpensesOfDay> = {}) => ({
  runGetExpensesByTypeDate: run<Pick<NewExpense, 'type' | 'date'>>,
  loadingGetExpensesByDateType: false,
});

export const useAddStoreExpense = (_: Callbacks<{ response?: DailyCashRecord | null }> = {}) => ({
  runAddStoreExpense: run<NewExpense>,
  loadingAddStoreExpense: false,
});

export const useDeleteFutureExpense = (_: Callbacks<{ id?: string }> = {}) => ({
  runDeleteFutureExpense: run<{ expenseId?: string; date?: string }>,
  loadingDeleteFutureExpense: false,
});

export const useGetRevenueReport = (_: Callbacks<Required<RevenueReport>> = {}) => ({
  runGetRevenueReport: run<{ revenueDate?: string }>,
  loadingGetRevenueReport: false,
  /** The report has been asked for at least once. */
  isGetRevenueReportCalled: false,
});

export const useUpdateFutureExpense = (_: Callbacks<{ id: string }> = {}) => ({
  /** `deleteDate` is the day that the expense leaves. */
  runUpdateFutureExpenseAPI: run<NewExpense & { expenseId?: string; deleteDate?: string }>,
  loadingUpdateFutureExpense: false,
});
