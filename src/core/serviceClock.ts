/** Phones are seldom exact, and an answer takes its time. In milliseconds. */
const tolerance = 5 * 60_000;

let ahead = 0;

/** Learns from an answer how far off the phone's clock is. One that the phone has slept over says nothing. */
export const noteServiceTime = (answeredAt = '', sentAt = Date.now()) => {
  const now = Date.now();
  const difference = Date.parse(answeredAt) - now;
  if (Number.isNaN(difference) || now - sentAt > tolerance) return;
  ahead = Math.abs(difference) > tolerance ? difference : 0;
};

/** Now by the services' clock, to which their offers begin and end: owners may have set their own by hand. */
export const serviceNow = () => Date.now() + ahead;
