/*
 * Answers the GraphQL operations on a store's cash, expenses and weekly revenue. The cash is a
 * record kept here for each store, while the expenses are in the list from `expensesOf`, which the
 * handlers change in place. New and changed expenses must pass `checked` before they reach that
 * list, and each change to an expense is answered with one day's totals from `dailyCash`. Amounts
 * are numbers inside and text outside: `pesos` reads them and `money` writes them.
 */
import { expenseTypes } from '@/contract/cashManager';
import { type Call, Refusal, type Service } from '../../service';
import { money, toCentavo } from '../../world/money';
import { type Expense, expensePage, expensesOf, serviceDay, spentOn } from '../../world/storetools/expenses';
import { revenueOfWeek } from '../../world/storetools/revenue';
import { day } from '../../world/time';
import { perStore } from '../../world/world';

const schema = `
  type StoreCash { id: String cash: String cash_updated_at: String }
  type StoreExpense { id: String amount: String category: String details: String }
  type ExpensePage { expenses: [StoreExpense] current: String next: String }
  type DayRevenue { date: String revenue: String }
  type RevenueReport { report: [DayRevenue] prev: String next: String }
  type DailyCash {
    id: String store_id: String date: String open_cash: String close_cash: String expense_sum: String expense_count: Int
  }
  extend type Query {
    get_store_cash: StoreCash
    get_expenses_by_date(type: String, date: String): ExpensePage
    get_revenue_report(date: String): RevenueReport
  }
  extend type Mutation {
    update_store_cash(cash: String!): StoreCash
    add_store_expense(amount: String!, type: String!, date: String, category: String, details: String): DailyCash
    update_future_expense(
      expense_id: String, amount: String!, type: String!, date: String, category: String, details: String
      delete_date: String
    ): DailyCash
    delete_future_expense(date: String!, expense_id: String!): DailyCash
  }
`;

interface AskedExpense {
  amount: string;
  type: string;
  date?: string | null;
  category?: string | null;
  details?: string | null;
}

/** The cash in the store, as the owner has last entered it. */
const cashOf = perStore((world, store): { cash: number; at: number } | { cash: null } =>
  store.orderCount ? { cash: 12_480.5, at: world.startedAt - day } : { cash: null },
);

/**
 * Until the owner has entered an amount, the answer has only the id, so the app gets null for the
 * rest. An amount of 0 counts as entered.
 */
const storeCash = ({ world, store }: Call) => {
  const said = cashOf(world, store);
  return said.cash === null
    ? { id: store.storeId }
    : { id: store.storeId, cash: money(said.cash), cash_updated_at: new Date(said.at).toISOString() };
};

/**
 * Reads an amount of at least `least`, in whole centavos. Text with a sign, a space or an exponent
 * becomes NaN, and so does '1.2.3'. NaN fails the comparison with `least`, so it is refused as
 * well. '45.50' gives 45.5, but '1.005' is refused because rounding changes it.
 */
const pesos = (text: string, least: number) => {
  const amount = /^[\d.]+$/.test(text) ? Number(text) : Number.NaN;
  if (amount >= least && amount === toCentavo(amount)) return amount;
  throw new Refusal(['Tingnan ulit ang halaga.', 'Please check the amount.']);
};

/**
 * Returns just the fields that a request may set. Missing or empty optional fields become null, so
 * `update_future_expense` can compare the result with a saved expense field by field. Without a
 * date, the expense is for the services' current day.
 */
const checked = ({ amount, type, date, category, details }: AskedExpense, { world }: Call) => {
  const on = date || serviceDay(world.now());
  const isPlanned = type === expenseTypes.FUTURE;
  if (!isPlanned && type !== expenseTypes.PREVIOUS) throw new Refusal(`There is no type "${type}".`);
  // The checks below compare days as text. That gives the right order only if each day has the
  // form YYYY-MM-DD, so this check must come first.
  if (!/^\d{4}-\d\d-\d\d$/.test(on) || Number.isNaN(Date.parse(on))) throw new Refusal(`"${on}" is no day.`);
  if (isPlanned && on < serviceDay(world.now())) {
    throw new Refusal(['Lumipas na ang araw na iyan.', 'That day has gone by.']);
  }
  // The owner's clock is eight hours ahead of the services' clock. So the owner may enter an expense for a day that
  // hasn't begun for the services.
  if (!isPlanned && on > serviceDay(world.now() + day)) {
    throw new Refusal(['Hindi pa dumarating ang araw na iyan.', 'That day is still to come.']);
  }
  return { amount: pesos(amount, 0.01), type, date: on, category: category || null, details: details || null };
};

/**
 * The closing cash is the entered cash less the day's expenses: 12480.5 with expenses of 45.5
 * leaves 12435. If no cash has been entered, both cash fields are null, but the sum and the count
 * are still given.
 */
const dailyCash = ({ world, store }: Call, date: string) => {
  const { cash } = cashOf(world, store);
  const { count, sum } = spentOn(world, store, date);
  return {
    id: `${store.storeId}-${date}`,
    store_id: store.storeId,
    date,
    open_cash: cash === null ? null : money(cash),
    close_cash: cash === null ? null : money(cash - sum),
    expense_sum: money(sum),
    expense_count: count,
  };
};

const gone = () => new Refusal(['Wala na ang gastos na ito.', 'This expense is no longer there.']);

/**
 * Also finds expenses that are marked as deleted, because a deletion leaves them in the list.
 * Callers must check `isDeleted` themselves.
 */
const findExpense = ({ world, store }: Call, id?: string | null) => {
  const found = expensesOf(world, store).find((expense) => expense.id === id);
  if (!found) throw gone();
  return found;
};

/**
 * Lets only a plan pass that hasn't been deleted.
 */
const refuseFinal = ({ type, isDeleted }: Expense) => {
  if (isDeleted) throw gone();
  if (type === expenseTypes.FUTURE) return;
  throw new Refusal(['Nagastos na ito, kaya hindi na mababago.', 'This was already spent, so it can’t be changed.']);
};

export default {
  schema,
  graphql: {
    get_store_cash: (_: object, call: Call) => storeCash(call),
    update_store_cash: ({ cash }: { cash: string }, call: Call) => {
      // If `pesos` refuses the amount, nothing is assigned, and the old cash and its time stay.
      // Unlike an expense, the cash may be 0.
      Object.assign(cashOf(call.world, call.store), { cash: pesos(cash, 0), at: call.world.now() });
      return storeCash(call);
    },

    get_expenses_by_date: ({ type, date }: { type?: string; date?: string }, { world, store }: Call) => {
      const { expenses, ...days } = expensePage(world, store, type || expenseTypes.PREVIOUS, date);
      return { ...days, expenses: expenses.map((expense) => ({ ...expense, amount: money(expense.amount) })) };
    },
    add_store_expense: (asked: AskedExpense, call: Call) => {
      const expense = checked(asked, call);
      expensesOf(call.world, call.store).unshift({ id: call.world.newId('expense-'), ...expense });
      return dailyCash(call, expense.date);
    },
    update_future_expense: ({ expense_id, ...asked }: AskedExpense & { expense_id?: string }, call: Call) => {
      const expense = findExpense(call, expense_id);
      const wanted = checked(asked, call);
      // If the answer to the first request was lost, the app sends the same change again. This second request must not
      // fail.
      const isDone = Object.entries(wanted).every(([field, value]) => expense[field as keyof Expense] === value);
      // The type is among the compared fields. Once a plan of 45.50 has become a spent expense,
      // the same move passes again, but a move with 50 is refused. A deleted expense is refused
      // even if all fields match.
      if (!isDone || expense.isDeleted) refuseFinal(expense);
      // Keeps the id, also when the type changes from planned to spent.
      Object.assign(expense, wanted);
      return dailyCash(call, wanted.date);
    },
    delete_future_expense: ({ date, expense_id }: { date: string; expense_id: string }, call: Call) => {
      const expense = findExpense(call, expense_id);
      // A repeated deletion skips the check and gets the totals again, not an error.
      if (!expense.isDeleted) refuseFinal(expense);
      expense.isDeleted = true;
      return dailyCash(call, date);
    },

    get_revenue_report: ({ date }: { date?: string }, { world, store }: Call) => revenueOfWeek(world, store, date),
  },
} satisfies Service;
