/**
 * If the phone's clock and the services' clock differ by no more than these milliseconds, the app ignores the
 * difference. Phones are seldom exact, and an answer needs time to arrive.
 */
const tolerance = 5 * 60_000;

let ahead = 0;
let exact = 0;

/** Learns from an answer how wrong the phone's clock is. A slow answer is ignored, because its time is already old. */
export const noteServiceTime = (answeredAt = '', sentAt = Date.now()) => {
  const now = Date.now();
  const difference = Date.parse(answeredAt) - now;
  if (Number.isNaN(difference) || now - sentAt > tolerance) return;
  exact = difference;
  ahead = Math.abs(difference) > tolerance ? difference : 0;
};

/** The time by the services' clock, because the phone's clock may be wrong. Offers begin and end by this time. */
export const serviceNow = () => Date.now() + ahead;

/** How far the services' clock is ahead of the phone's, in milliseconds. */
export const serviceLead = () => exact;
