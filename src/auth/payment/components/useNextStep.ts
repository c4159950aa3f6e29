import { useEffect, useState } from 'react';

/**
 * Runs the next step of a flow after a pause. A new step replaces the one that waits. No step runs after the flow has
 * closed.
 */
export const useNextStep = () => {
  const [next] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    const drop = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    return {
      isPlanned: () => timer !== undefined,
      take: (step: () => void, pause = 0) => {
        drop();
        if (isGone) return;
        timer = setTimeout(() => {
          timer = undefined;
          step();
        }, pause);
      },
      follow: () => {
        isGone = false;
        return () => {
          isGone = true;
          drop();
        };
      },
    };
  });
  useEffect(next.follow, [next]);
  return next;
};
