import { useEffect } from 'react';
import { eventNames } from './eventNames';
import { screenHistory } from './screenHistory';
import { leanplumTrackEvent } from './sendEvent';

/** Seconds since the epoch, with fraction. */
export const getCurrentTime = () => Date.now() / 1000;

const starts = new Map<string, number>();

/** Notes now as the start of what the key names, to be measured on another screen. */
export const setTTIStartTime = ({ key }: { key: string }) => {
  starts.set(key, getCurrentTime());
};

export const setTTIStartTimes = ({ startTimeKeys = [] }: { startTimeKeys?: readonly string[] }) => {
  for (const key of startTimeKeys) setTTIStartTime({ key });
};

export const getTTIStartTime = ({ key }: { key: string }) => starts.get(key) ?? 0;

export const getTTITimeStartInNavigationRouteParams = (parameters?: { ttiTimeStart?: number | null } | null) =>
  parameters?.ttiTimeStart ?? null;

export interface Measurement {
  /** The key of a start that `setTTIStartTime` has noted. */
  startTimeToInteractionKey?: string;
  /** A start in seconds; it goes before the key. */
  startTime?: number | null;
  /** A duration in seconds that the caller has measured. */
  eventDuration?: number;
  shouldRemoveTTIKey?: boolean;
  merchantId?: string;
  componentName?: string;
  current_screen_name?: string;
  previousScreenName?: string;
  service?: string;
  provider?: string;
  [parameter: string]: unknown;
}

/** Reports how long something took to become usable. */
export const callTTIEvent = (measurement: Measurement) => {
  leanplumTrackEvent({ eventName: eventNames.TIME_TO_INTERACTION, parameters: measurement });
};

interface ComponentTiming extends Measurement {
  /** The component is ready. */
  predicate?: boolean;
  /** Held by the caller, so that one showing is reported once. */
  isDoneTTI: { current: boolean };
  screenName?: string;
  useCurrentScreenAsPrevious?: boolean;
}

/** Reports the time to interaction of a component once, when it is ready. */
export const useViewComponentTTI = ({
  predicate = false,
  isDoneTTI,
  screenName,
  useCurrentScreenAsPrevious = false,
  ...measurement
}: ComponentTiming) => {
  useEffect(() => {
    if (!predicate || isDoneTTI.current) return;
    isDoneTTI.current = true;
    const { currentScreen, previousScreen } = screenHistory();
    callTTIEvent({
      ...measurement,
      current_screen_name: screenName || currentScreen,
      previousScreenName: useCurrentScreenAsPrevious ? currentScreen : previousScreen,
    });
  });
};
