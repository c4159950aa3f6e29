import { useEffect } from 'react';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import type { StartTime } from '@/core/routes';

interface Timing {
  current_screen_name: string;
  componentName: string;
  ttiTimeStart?: StartTime;
}

/** Reports how long the steps of a top-up took to appear. */
export const useInstructionsTTI = ({ ttiTimeStart, ...names }: Timing) =>
  useEffect(() => {
    callTTIEvent({
      ...names,
      merchantId: '',
      previousScreenName: screenHistory().previousScreen,
      startTime: ttiTimeStart ?? 0,
    });
  }, [ttiTimeStart]);
