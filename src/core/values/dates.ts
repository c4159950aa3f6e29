import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { serviceNow } from '@/core/serviceClock';
import { dateFormats } from './dateFormats';

dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(advancedFormat);

export type DateInput = string | number | Date | null | undefined;

const { yyyyMmDd, yyyyMmDdHhMmSs } = dateFormats;
const invalid = dayjs(Number.NaN);

/** Replaces "yyyy", because dayjs only knows "YYYY". */
const tokens = (format: string) => format.replaceAll('yyyy', 'YYYY');

/**
 * True if a text begins with a valid day, such as "2027-01-05". Lists read thousands of dates, and the same check by
 * dayjs would take too long.
 */
const startsWithDay = (text: string) => {
  const [day] = /^\d{4}-\d\d-\d\d/.exec(text) ?? [];
  const start = day ? new Date(`${day}T00:00:00Z`) : undefined;
  // `Date` turns February 30 into a day of March, so check that the day is still the same.
  return start !== undefined && !Number.isNaN(start.getTime()) && start.toISOString().startsWith(day!);
};

/** The formats of dates such as "Jan 5, 2027" or "January 05, 2027", which some services send. */
const writtenDays = ['MMM D, YYYY', 'MMM DD, YYYY', 'MMMM D, YYYY', 'MMMM DD, YYYY'];

/**
 * Reads a date. `read` is `dayjs` for local time, or `dayjs.utc` for universal time. A text in an unknown format gives
 * an invalid date.
 */
const parse = (read: typeof dayjs.utc, date: DateInput, format?: string): Dayjs => {
  if (date === null || date === undefined || date === '') return invalid;
  if (typeof date !== 'string') return read(date);
  const text = date.trim();
  const fitting = format ? read(text, tokens(format), true) : invalid;
  if (fitting.isValid()) return fitting;
  if (startsWithDay(text)) return read(text.replace(/^(\S{10}) /, '$1T'));
  return writtenDays.map((form) => read(text, form, true)).find((day) => day.isValid()) ?? invalid;
};
const local = (date: DateInput, format?: string) => parse(dayjs, date, format);
const universal = (date: DateInput, format?: string) => parse(dayjs.utc, date, format);

/** Gives an empty text if the date is invalid. */
const write = (date: Dayjs, format: string) => (date.isValid() ? date.format(tokens(format)) : '');

export const formatDate = (date: DateInput, format: string = yyyyMmDd, inputFormat?: string) =>
  write(local(date, inputFormat), format);
export const toMonthDay = (date: DateInput) => formatDate(date, dateFormats.MMMD);
/** A day as owners read it: "Thu, Jun 12". A day of another year shows the year: "Tue, Jan 5, 2027". */
export const toShortDate = (date: DateInput) => {
  const day = local(date);
  return write(day, day.isSame(dayjs(), 'year') ? dateFormats.dddMMMD : dateFormats.dddMMMDYYYY);
};
export const toFullDate = (date: DateInput) => formatDate(date, dateFormats.LL);
export const getDayOfTheWeek = (date: DateInput) => formatDate(date, 'dddd');
export const toWeekdayFullDateName = (date: DateInput) => [getDayOfTheWeek(date), toFullDate(date)] as const;
/** Today, as "2027-01-05". Dates in this form can be compared as texts. */
export const formatCurrentLocalDate = () => formatDate(new Date());
/**
 * The date in UTC, as "2027-01-05 08:30:00". Missions use this form, so their dates can be compared as texts. @public
 */
export const validateDateToSqlFormat = (date: DateInput) => formatUtcDate(date, yyyyMmDdHhMmSs);

/** "15:00" or "15:00:00" -> "3:00 PM". */
export const change24to12 = (time?: string | null) =>
  write(dayjs(time ?? '', ['HH:mm:ss', 'HH:mm', 'H:mm'], true), 'h:mm A');

/** The minutes in hours, rounded up. */
export const minuteToHour = (minutes: number) => String(Math.ceil(minutes / 60));

// Universal and local time. Servers send universal time, often without the "Z" that says so.

export const addTangoZulu = (date?: string | null) =>
  date && !/z$|[+-]\d\d:?\d\d$/i.test(date) ? `${date}Z` : (date ?? '');
export const removeTangoZulu = (date?: string | null) => (date ?? '').replace(/z$/i, '');
/** `formatUtcDate()` gives today's date, but `formatUtcDate(undefined)` gives an empty text. */
export const formatUtcDate = (...given: [date?: DateInput, format?: string]) => {
  const [date, format = yyyyMmDd] = given.length ? given : [new Date()];
  return write(universal(date), format);
};
export const currentUtcDate = (format: string = yyyyMmDdHhMmSs) => formatUtcDate(new Date(), format);
/** @public */
export const nextUtcDate = () => write(dayjs.utc().add(1, 'day'), yyyyMmDdHhMmSs);
export const toUtcDate = (date: DateInput, format: string) => write(universal(date), format);
export const convertToLocalDate = (date: DateInput, format: string = yyyyMmDdHhMmSs) =>
  write(universal(date).local(), format);
export const currentLocalDate = (date: DateInput, format: string, inputFormat: string) =>
  write(universal(date, inputFormat).local(), format);
/** The moment in milliseconds; a text without a zone is read as universal time. */
export const getUtcTime = (date: DateInput) => universal(date).valueOf();
/** This time on the day of `date`, in UTC. By default, it is the start of today. @public */
export const setUTCHours = (hours = 0, minutes = 0, seconds = 0, milliseconds = 0, date: DateInput = new Date()) =>
  new Date(universal(date).toDate().setUTCHours(hours, minutes, seconds, milliseconds));

export const getCurrentTimestamp = () => Date.now();
export const getTimeFromDate = (date: DateInput) => local(date).valueOf();
/** Whole seconds since 1970. */
export const toUnixDate = (date: DateInput = new Date()) => local(date).unix();
/** @public */
export const addToDateInUnix = (date: DateInput, amount: number, unit: ManipulateType = 'days') =>
  local(date).add(amount, unit).unix();
/** @public */
export const subtractFromDateInUnix = (date: DateInput, amount: number, unit: ManipulateType = 'days') =>
  addToDateInUnix(date, -amount, unit);
export const addDateByUnit = (date: DateInput, format: string, amount: number, unit: ManipulateType) =>
  write(local(date).add(amount, unit), format);
export const dateAddDays = ({ startdate, daysToAdd }: { startdate: DateInput; daysToAdd: number }) =>
  local(startdate).add(daysToAdd, 'days').toDate();

/** The time from the date `second` to the date `first`, in whole days, hours or seconds. */
export const getTimeDifference = (first: DateInput, second: DateInput, unit: 'days' | 'hours' | 'seconds' = 'days') =>
  local(first).diff(local(second), unit);

/**
 * The days that are left of a period that began on `date` and lasts `span` days. By default, this is the period in
 * which owners can return goods.
 */
export const getRemainingDays = (date: DateInput, span = 14) =>
  Math.max(0, span - dayjs(serviceNow()).startOf('day').diff(local(date).startOf('day'), 'days')) || 0;

export const getTimerValues = (secondsLeft: number) => ({
  days: Math.floor(secondsLeft / 86_400),
  hours: Math.floor(secondsLeft / 3600) % 24,
  minutes: Math.floor(secondsLeft / 60) % 60,
  seconds: Math.floor(secondsLeft) % 60,
});

export const THIRTY_MIN_UTC_TIME = 30 * 60 * 1000;

export const isValidDate = (date: DateInput) => local(date).isValid();

/** True if the date isn't before the limit, or if there is no limit. */
export const compareDates = (date: DateInput, limit: DateInput) =>
  !isValidDate(limit) || getTimeFromDate(date) >= getTimeFromDate(limit);

/** True if a time such as "4:00 PM" is still to come today. */
export const compareTimes = (time: string) => {
  const now = dayjs(serviceNow());
  return now.isBefore(dayjs(`${now.format(yyyyMmDd)} ${time}`, `${yyyyMmDd} h:mm A`));
};

const isDayAhead = (date: DateInput, days: number, format?: string) =>
  local(date, format).isSame(dayjs(serviceNow()).add(days, 'days'), 'day');
export const isCurrentDay = (date: DateInput, format?: string) => isDayAhead(date, 0, format);
export const isNextDay = (date: DateInput, format?: string) => isDayAhead(date, 1, format);
/** @public */
export const isNextNextDay = (date: DateInput, format?: string) => isDayAhead(date, 2, format);
/** @public */
export const isWithinNextXDaysIncludingToday = (date: DateInput, days: number) => {
  const ahead = local(date).startOf('day').diff(dayjs().startOf('day'), 'days');
  return ahead >= 0 && ahead <= days;
};

export const isDateBetween = (date: DateInput, start: DateInput, end: DateInput) =>
  getUtcTime(date) >= getUtcTime(start) && getUtcTime(date) <= getUtcTime(end);
export const isInBetween = (start: DateInput, end: DateInput, date: DateInput = serviceNow()) =>
  isDateBetween(date, start, end);

/**
 * The labels of a message that was sent on `date`. The label `date` is the day, such as "Yesterday". The label `time`
 * is the time if the message was sent today, and otherwise a short date such as "Dec 30".
 */
export const getDifferenceInDates = (date: DateInput) => {
  const moment = local(date);
  const day = moment.startOf('day');
  const labels = (label: string, format: string) => ({
    date: label,
    time: write(moment, format),
    updatedAtInLocal: write(day, yyyyMmDd),
  });
  const daysAgo = dayjs().startOf('day').diff(day, 'days');
  if (daysAgo === 0) return labels('Today', dateFormats.hhmma);
  return labels(daysAgo === 1 ? 'Yesterday' : write(day, dateFormats.mmmmDdYyyy), dateFormats.MMMDD);
};

/** "Tue, Dec 30" -> "Dec 30–Jan 1". @public */
export const getRangeFromDate = (date: string, days = 2) => {
  const start = dayjs(`${date.split(', ')[1]} ${dayjs().year()}`, 'MMM D YYYY');
  const end = start.add(days, 'days');
  return `${write(start, 'MMM D')}–${write(end, end.isSame(start, 'month') ? 'D' : 'MMM D')}`;
};

/** The full names of the weekdays. They end with a comma because a date follows, as in "Tuesday, January 5, 2027". */
export const weekdayNames: Readonly<Record<string, string>> = {
  Sun: 'Sunday, ',
  Mon: 'Monday, ',
  Tue: 'Tuesday, ',
  Wed: 'Wednesday, ',
  Thu: 'Thursday, ',
  Fri: 'Friday, ',
  Sat: 'Saturday, ',
};

// Other names of `formatDate`

/** @public */
export const formatDateText = (date: DateInput, format: string = yyyyMmDd) => formatDate(date, format);
/** @public */
export const formatDateByFormatString = (date: DateInput, format: string) => formatDate(date, format);
/** @public */
export const formatDateByPattern = (date: DateInput, format: string) => formatDate(date, format);
/** The day, as "2027-01-05". @public */
export const transformDateFormat = (date: DateInput) => formatDate(date);
