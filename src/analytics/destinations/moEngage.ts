import { attempt } from '@/analytics/attempt';
import { MOENGAGE_EVENTS, MOENGAGE_VIEW_SCREEN_NAMES } from '@/analytics/eventLists';
import { eventNames } from '@/analytics/eventNames';
import { envConfig } from '@/core/settings/envConfig';
import { analyticsServices } from '@/platform/vendors/analyticsServices';

const { moEngage } = analyticsServices;

/** Runs `work` only if the build has a key for the marketing service. Without a key, there is nothing to call. */
export const toMoEngage = (work: () => void) => !envConfig.MOENGAGE_APP_ID || attempt(work);

export const moEngageTrackEvent = (name: string, attributes: Readonly<Record<string, string>>) => {
  const takesIt =
    envConfig.MOENGAGE_APP_ID &&
    MOENGAGE_EVENTS.has(name) &&
    (name !== eventNames.VIEW_SCREEN || MOENGAGE_VIEW_SCREEN_NAMES.has(attributes.current_screen_name ?? ''));
  if (takesIt) moEngage.trackEvent(name, attributes);
};
