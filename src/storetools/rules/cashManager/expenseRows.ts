import type { CashManagerExpense } from '@/contract/records/cashManager';

interface ExpenseSection {
  id: string;
  title: string;
  data: readonly CashManagerExpense[];
}

interface ExpensesOfDay {
  expensesDate?: string | null;
  expensesData?: readonly CashManagerExpense[];
}

/** The expenses of one day as a section of the list, or null if the day has no expenses. */
export const generateExpenseListDataSection = ({ expensesDate, expensesData = [] }: ExpensesOfDay) =>
  expensesData.length ? { id: expensesDate ?? '', title: expensesDate ?? '', data: expensesData } : null;

export type ExpenseRow = CashManagerExpense | Omit<ExpenseSection, 'data'>;

/** Each day, followed by its expenses. */
export const toRows = (sections: readonly ExpenseSection[]): readonly ExpenseRow[] =>
  sections.flatMap(({ data, ...day }) => [day, ...data]);
