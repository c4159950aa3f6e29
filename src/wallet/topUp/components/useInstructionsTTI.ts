import { useEffect } from 'react';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import type { StartTime } from '@/core/routes';

interface Timing {
  current_screen_name: string;
  componentName: string;
  ttiTimeStart?: StartTime;
}

/** Each time the steps of a top-up open, reports how long they took to appear. */
export const useInstructionsTTI = ({ ttiTimeStart, ...names }: Timing) =>
  useEffect(() => {
    callTTIEvent({
      ...names,
      merchantId: '',
      previousScreenName: screenHistory().previousScreen,
      startTime: ttiTimeStart ?? 0,
    });
  }, [ttiTimeStart]);
