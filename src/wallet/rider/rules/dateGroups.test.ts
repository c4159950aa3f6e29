import type { CollectionDate } from '@/contract/records/topUp';
import { formatDate } from '@/core/values/dates';
import { findDay, getDateLists, getGroupTitle } from './dateGroups';

const day = (ahead: number) => formatDate(new Date(Date.now() + ahead * 86_400_000));
const on = (ahead: number, has_scheduled_delivery: boolean, fee_value = 0): CollectionDate => ({
  date: day(ahead),
  has_scheduled_delivery,
  fee_value,
  charge_type: 'WITHFEE_NO_MIN',
  fee_type: 'fixed',
});
const datesOf = (list: readonly CollectionDate[]) => list.map(({ date }) => date);

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-04T09:00:00+08:00') }));
afterEach(() => jest.useRealTimers());

test('days with the same fee are in one list, and each date is there once', () => {
  const { typeA, typeB } = getDateLists([on(3, true), on(2, false), on(3, false)]);
  expect([datesOf(typeA), typeB]).toEqual([[day(3), day(2)], []]);
});

test('days with another fee have their own list, and tomorrow is missing after the cut-off time', () => {
  const dates = [on(1, true), on(3, true), on(1, false, 20)];
  const at = (hour: string) => Object.values(getDateLists(dates, hour)).map(datesOf);
  expect(at('23:59')).toEqual([[day(1), day(3)], [day(1)]]);
  expect(at('00:00')).toEqual([[day(3)], []]);
  expect(Object.values(getDateLists([on(1, true), on(2, false)], '00:00')).map(datesOf)).toEqual([[day(2)], []]);
});

test('the same date has other terms with an order than without one', () => {
  const dates = [on(3, true), on(3, false, 20)];
  expect(['Type A', 'Type B'].map((mode) => findDay(dates, { id: day(3), mode }).fee_value)).toEqual([0, 20]);
});

test.each([
  [{ charge_type: 'WITHFEE__LT_MIN', fee_type: 'fixed', fee_value: 20 }, 'May ₱20 fee kapag wala pang ₱500'],
  [{ charge_type: 'WITHFEE_NO_MIN', fee_type: 'fixed', fee_value: 35.5 }, 'May ₱35.50 fee'],
  [{ charge_type: 'WITHFEE_NO_MIN', fee_type: 'percent', fee_value: 5 }, 'May 5% fee'],
  [{ charge_type: 'NEW' }, ''],
])('the title of %p', (terms, title) => {
  expect(getGroupTitle(terms).title).toBe(title);
});
