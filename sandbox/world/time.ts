export const hour = 3_600_000;

/** The time in the owner's time zone, which is eight hours ahead of universal time: "2027-01-05 14:30:00". */
export const localTime = (moment: number) => utcTime(moment + 8 * hour);

export const utcTime = (moment: number) => new Date(moment).toISOString().slice(0, 19).replace('T', ' ');

export const localDate = (moment: number) => localTime(moment).slice(0, 10);

export const day = 24 * hour;

/** The midnight at the start of the day, in the owner's time zone. */
export const startOfDay = (moment: number) => moment - ((moment + 8 * hour) % day);

/** The weekday in the owner's time zone. 0 is Sunday. */
export const weekdayOf = (moment: number) => new Date(moment + 8 * hour).getUTCDay();

/** The same date in a later month. If that month is too short, this is its last day. */
export const addMonths = (moment: number, months: number) => {
  const local = new Date(moment + 8 * hour);
  const date = local.getUTCDate();
  local.setUTCDate(1);
  local.setUTCMonth(local.getUTCMonth() + months + 1, 0);
  local.setUTCDate(Math.min(date, local.getUTCDate()));
  return local.getTime() - 8 * hour;
};

const months = 'January February March April May June July August September October November December'.split(' ');

/** Writes a time for owners: "Jan 15, 2024, 2:30 PM". */
export const writtenTime = (local = '') =>
  new Date(local.replace(' ', 'T')).toLocaleString('en-US', { dateStyle: 'medium', timeStyle: 'short' });

/** Writes a date as in "January 05, 2027". */
export const longDate = (moment: number) => {
  const [year, month, date] = localDate(moment).split('-');
  return `${months[Number(month) - 1]} ${date}, ${year}`;
};
