import { MOENGAGE_EVENTS, MOENGAGE_VIEW_SCREEN_NAMES } from '@/analytics/eventLists';
import { eventNames } from '@/analytics/eventNames';
import { envConfig } from '@/core/settings/envConfig';
import { analyticsServices } from '@/platform/analyticsServices';

export const moEngageTrackEvent = (name: string, attributes: Readonly<Record<string, string>>) => {
  const takesIt =
    envConfig.MOENGAGE_APP_ID &&
    MOENGAGE_EVENTS.has(name) &&
    (name !== eventNames.VIEW_SCREEN || MOENGAGE_VIEW_SCREEN_NAMES.has(attributes.current_screen_name ?? ''));
  if (takesIt) analyticsServices.moEngage.trackEvent(name, attributes);
};
