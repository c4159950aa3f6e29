/**
 * How many seconds the app waits for the result of a payment. It waits longer if the owner pressed "back" on a page
 * that already said "paid".
 */
export const waitingLimit = (pressedBack: boolean) => (pressedBack ? 63 : 15);

/** The times when the app asks for the status, in seconds after the start: 3, 8, 15, 24 and so on. */
const checkTimes = (limit: number) => {
  const times: number[] = [];
  for (let time = 3, pause = 5; time <= limit; time += pause, pause += 2) times.push(time);
  return times;
};

/**
 * When to ask for the status next, in seconds after the start. `isFinal` is true for the last time, which is just after
 * the limit.
 */
export const nextCheckTime = (elapsed: number, limit: number) => {
  const next = checkTimes(limit).find((time) => time > elapsed);
  return next === undefined ? { at: limit + 1, isFinal: true } : { at: next, isFinal: false };
};
