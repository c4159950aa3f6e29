import { expenseCategories as categories, expenseTypes } from '@/contract/cashManager';
import type { CashManagerExpense } from '@/contract/records/cashManager';
import { dateFormats } from '@/core/values/dateFormats';
import { currentUtcDate, dateAddDays } from '@/core/values/dates';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import type { CashManagerState } from '@/storetools/state/cashManagerContext';
import { formatCashManagerInputVal, toEntry } from './amounts';

const { PREVIOUS, FUTURE } = expenseTypes;
const { ZENTARO, OTHER_SUPPLIERS, HOUSEHOLD_NEEDS, BILLS_MAINTENANCE, UPCOMING_BILLS, OTHER } = categories;

/** The categories that the owner can choose, by the type of the expense. */
export const categoryChoices: Readonly<
  Record<string, { title: string; titleID: string; categories: readonly string[] }>
> = {
  [PREVIOUS]: {
    title: texts.SPENT_ON,
    titleID: ids.CASH_MANAGER_TODAY_CATEGORY_PREFIX,
    categories: [ZENTARO, OTHER_SUPPLIERS, HOUSEHOLD_NEEDS, BILLS_MAINTENANCE, OTHER],
  },
  [FUTURE]: {
    title: texts.PLANNED_FOR,
    titleID: ids.CASH_MANAGER_FUTURE_CATEGORY_PREFIX,
    categories: [ZENTARO, OTHER_SUPPLIERS, UPCOMING_BILLS, OTHER],
  },
};

export const asksForDetails = (category: string | null) => category === OTHER;

/** The first and the last day for which an expense can be planned. */
export const generateMinMaxExpenseDate = ({ startdate }: { startdate: Date }) => ({
  minimumDate: dateAddDays({ startdate, daysToAdd: 1 }),
  maximumDate: dateAddDays({ startdate, daysToAdd: 29 }),
});

/**
 * Today's date in UTC, because the services use UTC. Until 8 in the morning in the Philippines, this is yesterday's
 * date.
 */
export const serviceDay = () => currentUtcDate(dateFormats.yyyyMmDd);

type ExpenseFields = Pick<
  CashManagerState,
  'formAmount' | 'formDateType' | 'formDate' | 'formCategory' | 'formCategoryDetails'
>;

/** The error of each field, or null if the field is right. */
export const expenseFormErrors = (form: ExpenseFields) => {
  const need = (value: unknown, error: string) => (value ? null : error);
  const { formDateType: type, formDate: date, formCategory: category } = form;
  // If the planned day is over, the owner must choose a new one.
  const isDayFitting = date !== null && (type !== FUTURE || date >= serviceDay());
  return {
    amount: need(formatCashManagerInputVal(form.formAmount, null), texts.AMOUNT_ERROR),
    date: need(type && isDayFitting, texts.DATE_ERROR),
    category: need(category, texts.CATEGORY_ERROR),
    categoryDetails: need(!asksForDetails(category) || form.formCategoryDetails?.trim(), texts.DETAILS_ERROR),
  };
};

/** Fills the form with a planned expense. On the planned day, the type is `PREVIOUS`, so the form shows "today". */
export const toForm = ({ id, amount, category, details, date = null, type = PREVIOUS }: CashManagerExpense) => ({
  formAmount: toEntry(amount),
  formDate: date,
  formDateType: date === serviceDay() ? PREVIOUS : type,
  formCategory: category,
  formCategoryDetails: details,
  formId: id,
  formPreEditDate: date,
});
