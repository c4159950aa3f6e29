import { useEffect, useState } from 'react';

/**
 * What a flow does next, after a pause. Only the latest step is ever taken, and none once the flow is gone: a pause or
 * an answer that belongs to an older one can't touch what the owner does now.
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
