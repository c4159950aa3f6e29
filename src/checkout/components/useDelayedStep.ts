import { useCallback, useEffect, useRef, useState } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';

/** Runs a step after a pause. Leaving the screen or starting another pause cancels the step. */
export const useDelayedStep = () => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isPausing, setPausing] = useState(false);
  const stop = useCallback(() => {
    clearTimeout(timer.current);
    setPausing(false);
  }, []);
  useScreenFocusEffect(useCallback(() => stop, [stop]));
  useEffect(() => () => clearTimeout(timer.current), []);
  const pause = (milliseconds: number, step: () => void) => {
    stop();
    setPausing(true);
    timer.current = setTimeout(() => {
      setPausing(false);
      step();
    }, milliseconds);
  };
  return { isPausing, pause };
};
