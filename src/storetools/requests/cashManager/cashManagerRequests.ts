import type { DailyCashRecord, ExpensePage, RevenueReport, StoreCash } from '@/contract/records/cashManager';
import { appStrings } from '@/core/appStrings';
import { markPlace } from '@/core/navigation';
import { showAlert } from '@/platform/messages/alert';
import { answered, toFailure } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { SignInLost } from '@/services/requests/runSignedIn';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { Toast } from '@/ui/overlays/Toast';
import { cashManagerQueries as queries } from './cashManagerQueries';

interface Operation<Answer> {
  location: keyof typeof queries;
  variables?: object;
  /** Returned if the answer is empty. Without `ifEmpty`, an empty answer is a failure. */
  ifEmpty?: Answer;
  /** The first words of the message after a failure. */
  failed?: string;
  /**
   * The next words, if the request may have arrived. Set them if the service would do the same request twice. The app
   * then checks the connection first, and never repeats the request by itself.
   */
  unanswered?: string;
  /** True if the request changes something. Its failure is shown even if the owner has opened another screen. */
  isChange?: boolean;
}

/** Sends a request. A failure is shown and thrown. If the owner has to sign in again, no message appears. */
const send = async <Answer>({ location, variables, ifEmpty, failed, unanswered, isChange }: Operation<Answer>) => {
  const tellHere = markPlace();
  try {
    const query = queries[location];
    const movesMoney = Boolean(unanswered);
    const { response } = await runOperation<{ response?: Answer | null }>({ query, location, variables, movesMoney });
    return answered(response ?? ifEmpty);
  } catch (error) {
    const failure = toFailure(error);
    if (!(failure instanceof SignInLost)) {
      // A failure of the connection has no status if the check has failed. The request was not sent then.
      const isSent = !failure.networkError || failure.networkError.statusCode !== undefined;
      const doubt = !failure.isRefusal && isSent && unanswered;
      const reason = doubt || failure.message || appStrings.SOMETHING_WENT_WRONG;
      const message = [failed, reason].filter(Boolean).join(' ');
      // A doubt stays until the owner presses its button, because an owner who misses it sends the same change again.
      const tell = () => (doubt ? showAlert('', message, [{ text: appStrings.OK }]) : Toast({ message }));
      if (isChange) tell();
      else tellHere(tell);
    }
    throw failure;
  }
};

/**
 * If the answer has no id, the app doesn't know the store's cash. If the answer has an id but `cash` is null, the store
 * has never entered its cash.
 */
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
      ifEmpty: {},
      isChange: true,
    }),
  );

/** The expenses of one day. Without a date, the service chooses the first day of the list. */
export const runGetExpensesByTypeDate = async (variables: { type: string; date: string | null }) => {
  const failed = 'Expenses list:';
  const location = 'GET_EXPENSE_BY_TYPE_DATE';
  const {
    expenses,
    current = null,
    next = null,
  } = await send<ExpensePage>({ location, variables, failed, ifEmpty: {} });
  // If there are no expenses, the answer has an empty list, or at least a date. Without both, the request has failed.
  answered(expenses ?? current);
  const { type } = variables;
  return { expenses: (expenses ?? []).map((expense) => ({ ...expense, date: current, type })), current, next };
};

interface NewExpense {
  amount: string;
  /** Spent or planned: one of `expenseTypes`. */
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
    // The expense may have been added although no answer came. So ask the owner to check the list of expenses.
    unanswered: texts.LOOK_AT_LIST_FIRST,
    ifEmpty: {},
    isChange: true,
  });

/**
 * Changes a planned expense, or turns it into a spent one. `deleteDate` is the day for which the expense was planned.
 */
export const runUpdateFutureExpenseAPI = (variables: NewExpense & { expenseId: string; deleteDate: string | null }) =>
  send<DailyCashRecord>({
    location: 'UPDATE_FUTURE_EXPENSE',
    variables,
    failed: 'Update future expense:',
    ifEmpty: {},
    isChange: true,
  });

export const runDeleteFutureExpense = (variables: { expenseId: string; date: string | null }) =>
  send<DailyCashRecord>({
    location: 'DELETE_FUTURE_EXPENSE',
    variables,
    failed: 'Delete expense:',
    ifEmpty: {},
    isChange: true,
  });

/** The earnings on each day of a week. Without a date, it is the latest week. */
export const runGetRevenueReport = async (variables: { revenueDate: string | null }) => {
  const { report, prev, next } = await send<RevenueReport>({ location: 'GET_REVENUE_REPORT', variables, ifEmpty: {} });
  return { report: report ?? [], prev: prev ?? null, next: next ?? null };
};
