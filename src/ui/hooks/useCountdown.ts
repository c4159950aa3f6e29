import { useEffect, useReducer } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { serviceNow } from '@/core/serviceClock';
import { type DateInput, getUtcTime } from '@/core/values/dates';

/**
 * Returns the whole seconds until `end`. If `end` is a text, it is compared with the server's clock. `onEnd` doesn't
 * run if `end` has passed before the first render.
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
      // Wait for the next full second, so that no second is skipped.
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
