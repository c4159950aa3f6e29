import { useRef } from 'react';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';

interface Opening {
  componentName: string;
  screenName: string;
  /** When the owner asked for the screen, in seconds. */
  startTime?: number;
}

/** Reports once how long one of the MPIN screens took to open. */
export const useReportOpenTime = (opening: Opening) =>
  useViewComponentTTI({
    ...opening,
    predicate: true,
    isDoneTTI: useRef(false),
    service: ttiComponentNames.MPIN_FLOW.SERVICE,
  });
