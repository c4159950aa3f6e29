import { useEffect, useEffectEvent, useReducer } from 'react';
import { serviceNow } from '@/core/serviceClock';
import { type DateInput, getUtcTime } from '@/core/values/dates';

/**
 * Whole seconds left until `end`, by the clock: right after the app was away, too. A text is a time of the services and
 * goes by theirs; without a zone it is universal time. `onEnd` is called once, when the end comes, and not for an end
 * that was over before.
 */
export const useCountdown = (end: DateInput, onEnd?: () => void) => {
  const moment = getUtcTime(end);
  const timeLeft = () => moment - (typeof end === 'string' ? serviceNow() : Date.now());
  const secondsLeft = () => Math.max(0, Math.ceil(timeLeft() / 1000)) || 0;
  const tellEnd = useEffectEvent(() => onEnd?.());
  const [, redraw] = useReducer((ticks: number) => ticks + 1, 0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // Up to the next full second, so that none is shown twice or left out.
      timer = setTimeout(tick, timeLeft() % 1000 || 1000);
    };
    const tick = () => {
      redraw();
      if (secondsLeft()) wait();
      else tellEnd();
    };
    if (secondsLeft()) wait();
    return () => clearTimeout(timer);
  }, [moment]);
  return secondsLeft();
};
