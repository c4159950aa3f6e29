import { dateFormats } from './dateFormats';
import {
  addTangoZulu,
  addToDateInUnix,
  change24to12,
  compareDates,
  compareTimes,
  convertToLocalDate,
  currentLocalDate,
  currentUtcDate,
  formatDate,
  formatUtcDate,
  getDifferenceInDates,
  getRangeFromDate,
  getRemainingDays,
  getTimeDifference,
  getTimerValues,
  isCurrentDay,
  isInBetween,
  isNextDay,
  isValidDate,
  isWithinNextXDaysIncludingToday,
  toShortDate,
  toUtcDate,
} from './dates';

// A Wednesday morning in Manila, still Tuesday evening in universal time.
const now = new Date('2025-12-31T01:30:00+08:00');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['yyyy-MM-DD HH:mm:ss', '2025-03-11 16:05:09'],
  [dateFormats.yyyyMmDdHhMmSs, '2025-03-11 16:05:09'],
  [dateFormats.ordinalDay, '11th'],
  [dateFormats.LL, 'March 11, 2025'],
  [dateFormats.ll, 'Mar 11, 2025'],
  [dateFormats.MMMDDyyyyhhmma, 'Mar 11, 2025 04:05pm'],
  [dateFormats.mmmDDyyyyddd, 'Mar 11, 2025 (Tue)'],
])('a moment in the form %p', (format, text) => {
  expect(formatDate('2025-03-11 16:05:09', format)).toBe(text);
});

test.each([
  ['31/12/2025', 'DD/MM/YYYY', '2025-12-31'],
  ['2025-12-31T10:00:00Z', 'YYYY-MM-DD', '2025-12-31'],
  ['12/31/2025', 'DD/MM/YYYY', ''],
  ['Jan 5, 2027', undefined, '2027-01-05'],
  ['Jan 05, 2027', 'MMM D, YYYY', '2027-01-05'],
  ['January 05, 2027', 'MMM DD, YYYY', '2027-01-05'],
  ['January 5, 2027', undefined, '2027-01-05'],
  ['2027-01-05', 'MMM D, YYYY', '2027-01-05'],
  ['Feb 30, 2027', undefined, ''],
  ['Jan 5', undefined, ''],
  ['soon', undefined, ''],
  ['', undefined, ''],
  [undefined, undefined, ''],
])('%p in the form %p is the day %p', (text, format, day) => {
  expect(formatDate(text, 'YYYY-MM-DD', format)).toBe(day);
});

test('a day of another year shows its year', () => {
  expect(['2025-03-11', '2026-01-02', ''].map(toShortDate)).toEqual(['Tue, Mar 11', 'Fri, Jan 2, 2026', '']);
});

test('server times are universal, with or without their "Z"', () => {
  expect(convertToLocalDate('2025-12-30 17:30:00')).toBe('2025-12-31 01:30:00');
  expect(convertToLocalDate('2025-12-30T17:30:00Z', 'HH:mm')).toBe('01:30');
  expect(currentLocalDate('2025-12-30 17:30:00', 'MMMM DD', dateFormats.yyyyMmDdHhMmSs)).toBe('December 31');
  expect([formatUtcDate(), currentUtcDate()]).toEqual(['2025-12-30', '2025-12-30 17:30:00']);
  expect([formatUtcDate(undefined, 'HHmm'), formatUtcDate('2025-12-30 17:30:00', 'HHmm')]).toEqual(['', '1730']);
  expect(toUtcDate('2025-12-30 17:30:00', 'hh:mmA')).toBe('05:30PM');
  expect(toUtcDate('Dec 30, 2025', dateFormats.yyyyMmDdHhMmSs)).toBe('2025-12-30 00:00:00');
  expect(['2025-12-30 17:30:00', '2025-12-30T17:30:00Z', '', undefined].map(addTangoZulu)).toEqual([
    '2025-12-30 17:30:00Z',
    '2025-12-30T17:30:00Z',
    '',
    '',
  ]);
  expect(isInBetween('2025-12-30 17:00:00', '2025-12-30 18:00:00')).toBe(true);
  expect(isInBetween('2025-12-31 01:00:00', '2025-12-31 02:00:00')).toBe(false);
});

test.each([
  ['2025-12-31 01:30:00', true],
  ['2025-12-31 01:30:01', false],
  ['2025-12-30 23:00:00', true],
  ['', true],
])('the next check at %p has come: %p', (next, come) => {
  expect(compareDates(formatDate(new Date(), 'yyyy-MM-DD HH:mm:ss'), next)).toBe(come);
});

test('messages are labelled by their local day', () => {
  expect(getDifferenceInDates('2025-12-30T17:00:00Z')).toEqual({
    date: 'Today',
    time: '01:00 am',
    updatedAtInLocal: '2025-12-31',
  });
  expect(getDifferenceInDates('2025-12-30T15:00:00Z')).toMatchObject({ date: 'Yesterday', time: 'Dec 30' });
  expect(getDifferenceInDates('2025-12-29T15:00:00Z')).toMatchObject({ date: 'December 29, 2025', time: 'Dec 29' });
  expect(getDifferenceInDates('2026-01-01T15:00:00Z')).toMatchObject({ date: 'January 01, 2026', time: 'Jan 01' });
});

test('a span of delivery days', () => {
  expect([getRangeFromDate('Tue, Dec 30'), getRangeFromDate('Mon, Mar 3'), getRangeFromDate('Mon, Mar 3', 1)]).toEqual([
    'Dec 30–Jan 1',
    'Mar 3–5',
    'Mar 3–4',
  ]);
});

test('days count by the calendar, not by hours', () => {
  expect([isCurrentDay('2025-12-31'), isNextDay('01/01/2026', 'DD/MM/YYYY'), isNextDay('2026-01-02')]).toEqual([
    true,
    true,
    false,
  ]);
  expect(
    ['2025-12-30', '2025-12-31', '2026-01-07', '2026-01-08'].map((day) => isWithinNextXDaysIncludingToday(day, 7)),
  ).toEqual([false, true, true, false]);
  expect(['2025-12-30 23:59:00', '2025-12-17', '2025-12-01', undefined].map((day) => getRemainingDays(day))).toEqual([
    13, 0, 0, 0,
  ]);
});

test('clock texts and countdowns', () => {
  expect(['15:00', '00:05:10', '12:00', '', undefined].map(change24to12)).toEqual([
    '3:00 PM',
    '12:05 AM',
    '12:00 PM',
    '',
    '',
  ]);
  expect(['1:00 AM', '12:00 PM'].map(compareTimes)).toEqual([false, true]);
  expect(getTimerValues(2 * 86_400 + 3 * 3600 + 4 * 60 + 5)).toEqual({ days: 2, hours: 3, minutes: 4, seconds: 5 });
  expect(getTimeDifference(now, '2025-12-29 02:00:00')).toBe(1);
  expect(addToDateInUnix(now, 2, 'h') * 1000).toBe(now.getTime() + 7_200_000);
  expect(isValidDate('2025-13-45')).toBe(false);
});
