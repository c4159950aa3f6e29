/**
 * How many seconds the app waits for the result of a payment. It waits longer if the owner left a page that had already
 * called the payment paid.
 */
export const waitingLimit = (pressedBack: boolean) => (pressedBack ? 63 : 15);

/**
 * The seconds after the start when the app asks for the status. The first time is 3, and each pause is 2 seconds longer
 * than the last.
 */
const checkTimes = (limit: number) => {
  const times: number[] = [];
  for (let time = 3, pause = 5; time <= limit; time += pause, pause += 2) times.push(time);
  return times;
};

/**
 * The next time to ask, by the clock. If the phone has slept, the missed times are left out. The final request comes
 * after the last time.
 */
export const nextCheckTime = (elapsed: number, limit: number) => {
  const next = checkTimes(limit).find((time) => time > elapsed);
  return next === undefined ? { at: limit + 1, isFinal: true } : { at: next, isFinal: false };
};
