import { useEffect, useEffectEvent } from 'react';

/** In milliseconds. */
const longest = 10_000;

/** Calls `onEnd` when a picture has been waited for so long that it may never come. */
export const usePictureWait = (isWaiting: boolean, onEnd: () => void) => {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(end, longest);
    return () => clearTimeout(timer);
  }, [isWaiting]);
};
