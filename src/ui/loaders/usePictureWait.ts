import { useEffect } from 'react';
import { useEffectEvent } from 'use-effect-event';

/** The longest wait for a picture, in milliseconds. */
const longest = 10_000;

/** Calls `onEnd` if a picture takes so long that it may never arrive. */
export const usePictureWait = (isWaiting: boolean, onEnd: () => void) => {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(end, longest);
    return () => clearTimeout(timer);
  }, [isWaiting]);
};
