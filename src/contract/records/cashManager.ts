import type { Numeric } from './values';

/** The cash in the store, and when its owner last counted it. */
export interface StoreCash {
  id?: string;
  cash?: Numeric | null;
  cash_updated_at?: string | null;
}

export interface CashManagerExpense {
  id: string;
  amount: Numeric;
  /** One of `expenseCategories`. `details` is what the owner has typed for "Other". */
  category: string;
  details: string | null;
  /** The day of the expense, as "2027-01-05". */
  date?: string | null;
  /** One of `expenseTypes`. */
  type?: string;
}

/** The expenses of one day. */
export interface ExpensePage {
  expenses?: readonly CashManagerExpense[] | null;
  current?: string | null;
  /** The day whose expenses are on the next page. The app sends this day to get that page. */
  next?: string | null;
}

export interface RevenueReport {
  report?: readonly { date: string; revenue: Numeric | null }[] | null;
  prev?: string | null;
  next?: string | null;
}

/** The cash of a day. The service sends it after an expense of that day has changed. */
export interface DailyCashRecord {
  id?: string;
  store_id?: string;
  date?: string;
  open_cash?: Numeric | null;
  close_cash?: Numeric | null;
  expense_sum?: Numeric;
  expense_count?: number;
}
