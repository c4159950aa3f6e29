import type { RevenueReport } from '@/contract/records/cashManager';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum } from '@/core/values/numbers';

type Days = NonNullable<RevenueReport['report']>;

/** The total of the week. It adds rounded amounts, because the owner sees a rounded amount for each day. */
export const totalOf = (days: Days) => sum(days.map(({ revenue }) => roundNumberToTwoDecimals(revenue)));

/** "Dec 14 – 20", or "Nov 30 – Dec 06" if the month changes. Empty if there are no days. */
export const rangeOf = (days: Days) => {
  const [first, last] = [days[0]?.date, days.at(-1)?.date];
  if (!first || !last) return '';
  const start = formatDate(first, dateFormats.MMMDD);
  if (first === last) return start;
  const isOneMonth = first.slice(0, 7) === last.slice(0, 7);
  return `${start} – ${formatDate(last, isOneMonth ? dateFormats.DD : dateFormats.MMMDD)}`;
};
