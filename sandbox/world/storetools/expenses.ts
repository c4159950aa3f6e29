import { expenseCategories as categories, expenseTypes } from '@/contract/cashManager';
import { sum } from '../money';
import type { Store } from '../store';
import { day, utcTime } from '../time';
import { perStore, type World } from '../world';

export interface Expense {
  id: string;
  type: string;
  /** Such as "2027-01-05". */
  date: string;
  amount: number;
  category: string | null;
  details: string | null;
  /** The expense was deleted. It stays in the list, so that a second request to delete it doesn't fail. */
  isDeleted?: true;
}

type Seed = [daysAhead: number, category: keyof typeof categories, amount: number, details?: string];

const seeds: readonly Seed[] = [
  [6, 'UPCOMING_BILLS', 1486.75],
  [20, 'ZENTARO', 2500],
  [-1, 'OTHER_SUPPLIERS', 1120],
  [-1, 'OTHER', 60, 'Tricycle papuntang palengke'],
  [-1, 'HOUSEHOLD_NEEDS', 350],
  [-2, 'ZENTARO', 1812],
  [-2, 'BILLS_MAINTENANCE', 1486.75],
  [-2, 'OTHER', 95, 'Yelo at plastic'],
  [-3, 'OTHER_SUPPLIERS', 2430],
  [-5, 'HOUSEHOLD_NEEDS', 415.5],
  [-6, 'ZENTARO', 1980.25],
];

/** The date in universal time. The service for expenses uses it instead of the date in the owner's time zone. */
export const serviceDay = (moment: number) => utcTime(moment).slice(0, 10);

/** All expenses of a store, including the planned ones. */
export const expensesOf = perStore((world, store): Expense[] =>
  (store.orderCount ? seeds : []).map(([daysAhead, category, amount, details = null]) => ({
    id: world.newId('expense-'),
    type: daysAhead > 0 ? expenseTypes.FUTURE : expenseTypes.PREVIOUS,
    date: serviceDay(world.startedAt + daysAhead * day),
    category: categories[category],
    amount,
    details,
  })),
);

const expensesOfType = (world: World, store: Store, type: string) =>
  expensesOf(world, store).filter((expense) => expense.type === type && !expense.isDeleted);

/**
 * The expenses of one day, and in `next` the day to show after it. For past expenses, the newest day comes first. For
 * planned expenses, today comes first, then the later days, and then the days before today.
 */
export const expensePage = (world: World, store: Store, type: string, asked?: string | null) => {
  const today = serviceDay(world.now());
  const expenses = expensesOfType(world, store, type);
  const first = asked ? [asked] : type === expenseTypes.FUTURE || !expenses.length ? [today] : [];
  const rising = [...new Set([...first, ...expenses.map(({ date }) => date)])].sort();
  const falling = rising.toReversed();
  const days =
    type === expenseTypes.FUTURE
      ? [...rising.filter((date) => date >= today), ...falling.filter((date) => date < today)]
      : falling;
  const current = asked || days[0]!;
  return {
    expenses: expenses.filter(({ date }) => date === current),
    current,
    next: days[days.indexOf(current) + 1] ?? null,
  };
};

export const spentOn = (world: World, store: Store, date: string) => {
  const amounts = expensesOfType(world, store, expenseTypes.PREVIOUS).flatMap((expense) =>
    expense.date === date ? expense.amount : [],
  );
  return { count: amounts.length, sum: sum(amounts) };
};
