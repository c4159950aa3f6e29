import { useRef } from 'react';
import { type Measurement, useViewComponentTTI } from '@/analytics/timing';

/** Reports once how long a screen took to show. */
export const useShownTiming = (screenName: string, measurement: Measurement) =>
  useViewComponentTTI({ ...measurement, predicate: true, isDoneTTI: useRef(false), screenName });
