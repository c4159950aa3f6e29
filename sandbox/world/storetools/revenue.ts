import { ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds } from '@/contract/activities';
import { sum } from '../money';
import { activitiesOf } from '../orders/activities';
import type { Store } from '../store';
import { day, localDate, localTime, startOfDay, weekdayOf } from '../time';
import type { World } from '../world';

/** The store's income on each day of the week, from Monday on. */
const takings = [2840.5, 3120, 2655.25, 3480, 4215.75, 5360, 4890];
const seededWeeks = 8;

/** The day when the store was closed, as a number of days before the world began. */
const closedDaysAgo = 9;
/** The day when the store gave back more money than it took, as a number of days before the world began. */
const lossDaysAgo = 12;

const weekday = (midnight: number) => (weekdayOf(midnight) + 6) % 7;
const mondayOf = (moment: number) => startOfDay(moment) - weekday(startOfDay(moment)) * day;

/** The income on a day before the world began. Undefined if there was none. */
const seededOn = (world: World, store: Store, midnight: number) => {
  const daysAgo = (startOfDay(world.startedAt) - midnight) / day;
  if (!store.orderCount || daysAgo < 0 || daysAgo === closedDaysAgo) return undefined;
  return daysAgo === lossDaysAgo ? -340.25 : takings[weekday(midnight)]! + daysAgo * 12.5;
};

const sold: readonly unknown[] = ['TELCO', 'BILLS'];

/** What customers have paid for load and bills on this day. Payments from before the world began don't count. */
const soldOn = (world: World, store: Store, midnight: number) =>
  activitiesOf(world, store).flatMap(({ category, subcategory, app_status, txn_amount, txn_date_time_ph }) => {
    const at = String(txn_date_time_ph);
    const counts = category === kinds.myDUridu && sold.includes(subcategory) && app_status === 'SUCCESSFUL';
    return counts && at >= localTime(world.startedAt) && at.startsWith(localDate(midnight)) ? Number(txn_amount) : [];
  });

/**
 * The store's income on each day of one week. It is the week that includes `date`. A week begins on Monday in the
 * owner's time zone.
 */
export const revenueOfWeek = (world: World, store: Store, date?: string | null) => {
  const thisWeek = mondayOf(world.now());
  const firstWeek = mondayOf(world.startedAt) - (store.orderCount ? seededWeeks - 1 : 0) * 7 * day;
  const asked = mondayOf(Date.parse(`${date}T00:00:00+08:00`) || world.now());
  const monday = Math.min(Math.max(asked, firstWeek), thisWeek);
  const report = Array.from({ length: 7 }, (_, index) => monday + index * day)
    .filter((midnight) => midnight <= world.now())
    .map((midnight) => {
      const seeded = seededOn(world, store, midnight);
      const amounts = [...(seeded === undefined ? [] : [seeded]), ...soldOn(world, store, midnight)];
      return { date: localDate(midnight), revenue: amounts.length ? sum(amounts) : null };
    });
  return {
    report: report.some(({ revenue }) => revenue !== null) ? report : [],
    prev: monday > firstWeek ? localDate(monday - 7 * day) : null,
    next: monday < thisWeek ? localDate(monday + 7 * day) : null,
  };
};
