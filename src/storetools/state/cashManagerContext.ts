import { type ExpenseType, expenseTypes } from '@/contract/cashManager';
import type { CashManagerExpense } from '@/contract/records/cashManager';
import { sharedContext } from '@/core/state/sharedContext';
import { noteTyping } from '@/core/waitingDrafts';

export interface CashManagerState {
  // The expense on the form
  formAmount: string | null;
  formDateType: string | null;
  formDate: string | null;
  formCategory: string | null;
  formCategoryDetails: string | null;
  formErrors: Readonly<Record<string, string | null>> | null;
  /** The id of the planned expense that the owner is changing. It is null for a new expense. */
  formId: string | null;
  /** The day for which the expense was planned before the owner changed the form. */
  formPreEditDate: string | null;

  cashOnHand: number | string | null;
  cashUpdatedAt: string | null;
  /**
   * True if `cashOnHand` comes from the services. If this is true and `cashOnHand` is null, the store has never entered
   * its cash.
   */
  isCashKnown: boolean;
  /** True while the store's cash is loading or being saved. Null before the first request for the cash. */
  cashOnHandLoading: boolean | null;
  activeExpensesTab: ExpenseType;
  activeExpenseTabItemLength: number;
  /** Expenses that are planned for today. */
  futureExpensesToday: readonly CashManagerExpense[];
}

const emptyForm = {
  formAmount: null,
  formDateType: null,
  formDate: null,
  formCategory: null,
  formCategoryDetails: null,
  formId: null,
  formPreEditDate: null,
};

export const CashManagerContext = sharedContext<CashManagerState>({
  ...emptyForm,
  formErrors: null,
  cashOnHand: null,
  cashUpdatedAt: null,
  isCashKnown: false,
  cashOnHandLoading: null,
  activeExpensesTab: expenseTypes.PREVIOUS,
  activeExpenseTabItemLength: 0,
  futureExpensesToday: [],
});

export const updateCashManagerContext = CashManagerContext.update;
export const resetCashManagerContext = CashManagerContext.reset;

export const updateCashManagerFormErrors = (errors: CashManagerState['formErrors']) =>
  CashManagerContext.update({ formErrors: { ...CashManagerContext.get().formErrors, ...errors } });

/** Changes one field of the form, and removes its error. */
export const fillExpenseForm = (input: string, fields: Partial<CashManagerState>) => {
  noteTyping();
  CashManagerContext.update(fields);
  updateCashManagerFormErrors({ [input]: null });
};

export const readExpenseForm = (): Partial<CashManagerState> => {
  const state = CashManagerContext.get();
  const names = Object.keys(emptyForm) as (keyof typeof emptyForm)[];
  return Object.fromEntries(names.map((name) => [name, state[name]]));
};

/** Clears the form, but not its errors. */
export const clearCashManagerExpenseForm = () => CashManagerContext.update(emptyForm);
