import type { DailyCashRecord, ExpensePage, RevenueReport, StoreCash } from '@/contract/records/cashManager';
import { appStrings } from '@/core/appStrings';
import { markPlace } from '@/core/navigation';
import { answered, toFailure } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { SignInLost } from '@/services/requests/runSignedIn';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { Toast } from '@/ui/overlays/Toast';
import { cashManagerQueries as queries } from './cashManagerQueries';

interface Operation<Answer> {
  location: keyof typeof queries;
  variables?: object;
  /** What an answer without content stands for. Without it, that is a failure. */
  ifEmpty?: Answer;
  /** How the toast of a failure begins, and what it says where no answer came. */
  failed?: string;
  unanswered?: string;
  /** It changes something, so its failure is told on every screen. That of a load is told on the screen that asked. */
  isChange?: boolean;
}

/** A failure is told in a toast, and thrown. Where the sign-in is lost, the owner is on the way to sign in again. */
const send = async <Answer>({ location, variables, ifEmpty, failed, unanswered, isChange }: Operation<Answer>) => {
  const tellHere = markPlace();
  try {
    const query = queries[location];
    const { response } = await runOperation<{ response?: Answer | null }>({ query, location, variables });
    return answered(response ?? ifEmpty);
  } catch (error) {
    const failure = toFailure(error);
    if (!(failure instanceof SignInLost)) {
      const reason = (!failure.isRefusal && unanswered) || failure.message;
      const tell = () =>
        Toast({ message: [failed, reason || appStrings.SOMETHING_WENT_WRONG].filter(Boolean).join(' ') });
      if (isChange) tell();
      else tellHere(tell);
    }
    throw failure;
  }
};

/** A store that has never told its cash has none; an answer without the store says nothing about it. */
const toCash = ({ id, cash = null, cash_updated_at = null }: StoreCash) => ({
  cash,
  cashUpdatedAt: cash_updated_at,
  isCashKnown: Boolean(id),
});
export type CashOnHand = ReturnType<typeof toCash>;

export const getStoreCashOnHand = async () =>
  toCash(await send<StoreCash>({ location: 'GET_STORE_CASH_ON_HAND', ifEmpty: {}, failed: 'Fetch cash on hand:' }));

export const runUpsertStoreCashOnHand = async (variables: { cash: string }) =>
  toCash(
    await send<StoreCash>({
      location: 'UPSERT_STORE_CASH_ON_HAND',
      variables,
      failed: 'Update cash on hand:',
      isChange: true,
    }),
  );

/** The expenses of one day; without a date, of the day with which the type begins. Each bears its day and its type. */
export const runGetExpensesByTypeDate = async (variables: { type: string; date: string | null }) => {
  const failed = 'Expenses list:';
  const location = 'GET_EXPENSE_BY_TYPE_DATE';
  const {
    expenses,
    current = null,
    next = null,
  } = await send<ExpensePage>({ location, variables, failed, ifEmpty: {} });
  const { type } = variables;
  return { expenses: (expenses ?? []).map((expense) => ({ ...expense, date: current, type })), current, next };
};

interface NewExpense {
  amount: string;
  /** Spent or planned, as `expenseTypes` has it. */
  type: string | null;
  /** As "2027-01-05". */
  date: string | null;
  category: string | null;
  details: string | null;
}

export const runAddStoreExpense = (variables: NewExpense) =>
  send<DailyCashRecord>({
    location: 'ADD_STORE_EXPENSE',
    variables,
    failed: texts.FETCH_CASH_ON_HAND,
    // It may have been added all the same, and a second time it would be another expense.
    unanswered: texts.LOOK_AT_LIST_FIRST,
    isChange: true,
  });

/** Also turns a planned expense into a spent one. `deleteDate` is the day that it leaves. */
export const runUpdateFutureExpenseAPI = (variables: NewExpense & { expenseId: string; deleteDate: string | null }) =>
  send<DailyCashRecord>({
    location: 'UPDATE_FUTURE_EXPENSE',
    variables,
    failed: 'Update future expense:',
    isChange: true,
  });

export const runDeleteFutureExpense = (variables: { expenseId: string; date: string | null }) =>
  send<DailyCashRecord>({ location: 'DELETE_FUTURE_EXPENSE', variables, failed: 'Delete expense:', isChange: true });

/** What was earned on each day of one period; without a date, of the newest. */
export const runGetRevenueReport = async (variables: { revenueDate: string | null }) => {
  const { report, prev, next } = await send<RevenueReport>({ location: 'GET_REVENUE_REPORT', variables, ifEmpty: {} });
  return { report: report ?? [], prev: prev ?? null, next: next ?? null };
};
