export const hour = 3_600_000;

/** The services write times as their owners' clocks show them, eight hours ahead of UTC. */
export const localTime = (moment: number) => utcTime(moment + 8 * hour);

export const utcTime = (moment: number) => new Date(moment).toISOString().slice(0, 19).replace('T', ' ');

export const localDate = (moment: number) => localTime(moment).slice(0, 10);

export const day = 24 * hour;

const months = 'January February March April May June July August September October November December'.split(' ');

/** As delivery dates are written: "January 05, 2027". */
export const longDate = (moment: number) => {
  const [year, month, date] = localDate(moment).split('-');
  return `${months[Number(month) - 1]} ${date}, ${year}`;
};
