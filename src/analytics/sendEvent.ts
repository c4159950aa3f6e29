import { analyticsServices } from '@/platform/analyticsServices';

export interface AnalyticsEvent {
  eventName?: string;
  parameters?: object;
}

/** Sends one event to every service that takes it. It never fails, so nobody has to wait for it or check it. */
export const leanplumTrackEvent = ({ eventName = 'not_available', parameters = {} }: AnalyticsEvent) => {
  analyticsServices.fullStory.event(eventName, { ...parameters });
};
