import { useEffect, useEffectEvent, useReducer } from 'react';
import { type DateInput, getUtcTime } from '@/core/values/dates';

const secondsUntil = (moment: number) => Math.max(0, Math.ceil((moment - Date.now()) / 1000)) || 0;

/**
 * Whole seconds left until `end`, by the clock: right after the app was away, too. A text without a zone is universal
 * time, as the services send it. `onEnd` is called once, when the end comes, and not for an end that was over before.
 */
export const useCountdown = (end: DateInput, onEnd?: () => void) => {
  const moment = getUtcTime(end);
  const tellEnd = useEffectEvent(() => onEnd?.());
  const [, redraw] = useReducer((ticks: number) => ticks + 1, 0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // Up to the next full second, so that none is shown twice or left out.
      timer = setTimeout(tick, (moment - Date.now()) % 1000 || 1000);
    };
    const tick = () => {
      redraw();
      if (secondsUntil(moment)) wait();
      else tellEnd();
    };
    if (secondsUntil(moment)) wait();
    return () => clearTimeout(timer);
  }, [moment]);
  return secondsUntil(moment);
};
