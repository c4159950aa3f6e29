/** Seconds that a payment may take: longer when its owner left a page that had already called it paid. */
export const waitingLimit = (pressedBack: boolean) => (pressedBack ? 63 : 15);

/** Seconds after the start at which it is asked for: 3, and each time 2 later than the time before. */
const checkTimes = (limit: number) => {
  const times: number[] = [];
  for (let time = 3, pause = 5; time <= limit; time += pause, pause += 2) times.push(time);
  return times;
};

/** When to ask next, by the clock: a phone that slept asks once for all it has missed. Then comes the final request. */
export const nextMoment = (elapsed: number, limit: number) => {
  const next = checkTimes(limit).find((time) => time > elapsed);
  return next === undefined ? { at: limit + 1, isFinal: true } : { at: next, isFinal: false };
};
