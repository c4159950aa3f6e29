import type { TokaraLedgerEntry } from '@/contract/records/coins';
import { serviceNow } from '@/core/serviceClock';
import { dateFormats } from '@/core/values/dateFormats';
import { convertToLocalDate, formatDate, getDayOfTheWeek, getUtcTime } from '@/core/values/dates';
import { sortArrayByDescendingOrder } from '@/core/values/lists';
import type { CoinFilter } from '@/wallet/routes';

interface CoinDay {
  id: string;
  date: string;
  isDateHeader: true;
}
export interface ListedCoins extends TokaraLedgerEntry {
  createdAtLocal: string;
}
export type CoinRow = CoinDay | ListedCoins;

export const isDay = (row: CoinRow): row is CoinDay => 'isDateHeader' in row;

/** The start and end of a date filter, in the phone's time zone. Only the filter for yesterday has an end. */
const spanOf = ({ noOfDays = 0 }: CoinFilter) => {
  const start = new Date(serviceNow());
  start.setHours(0, 0, 0, 0);
  const end = noOfDays === -1 ? start.getTime() : Number.POSITIVE_INFINITY;
  return { start: start.setDate(start.getDate() + noOfDays), end };
};

export const filterCoins = (entries: readonly TokaraLedgerEntry[], filter: CoinFilter) => {
  if (filter.isDateFilter) {
    const { start, end } = spanOf(filter);
    return entries.filter(({ createdAt }) => getUtcTime(createdAt) >= start && getUtcTime(createdAt) < end);
  }
  const product = filter.productName.toLowerCase();
  return product ? entries.filter(({ uiGrouping }) => uiGrouping?.toLowerCase() === product) : entries;
};

/** True if all entries after `last` are too old for the filter. */
export const endsBefore = (filter: CoinFilter, last?: TokaraLedgerEntry) =>
  filter.isDateFilter && last !== undefined && getUtcTime(last.createdAt) < spanOf(filter).start;

/** Puts the entries below their dates. Each day starts with its newest entry. */
export const groupByDay = (entries: readonly TokaraLedgerEntry[]): CoinRow[] => {
  const days = new Map<string, ListedCoins[]>();
  for (const entry of entries) {
    const createdAtLocal = convertToLocalDate(entry.createdAt);
    const date = `${getDayOfTheWeek(createdAtLocal)}, ${formatDate(createdAtLocal, dateFormats.mmmmDdYyyy)}`;
    const listed = { ...entry, createdAtLocal };
    const ofDay = days.get(date);
    if (ofDay) ofDay.push(listed);
    else days.set(date, [listed]);
  }
  return [...days].flatMap(([date, ofDay]): CoinRow[] => [
    { id: date, date, isDateHeader: true },
    ...sortArrayByDescendingOrder(ofDay, 'createdAtLocal'),
  ]);
};
