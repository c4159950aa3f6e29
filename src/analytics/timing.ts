import { useEffect } from 'react';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { deviceBrand, readMaximumMemory } from '@/platform/device/device';
import { whenIdle } from '@/platform/device/idle';
import { readNetworkState } from '@/platform/device/network';
import { eventNames } from './eventNames';
import { activeMerchant, screenHistory } from './screenHistory';
import { leanplumTrackEvent } from './sendEvent';

/** Seconds since 1970, with a fraction. */
export const getCurrentTime = () => Date.now() / 1000;

/** Stores the current time under `key`. Another screen can then measure how long something took. */
export const setTTIStartTime = ({ key }: { key: string }) => keyValueStore.set(key, String(getCurrentTime()));

export const setTTIStartTimes = ({ startTimeKeys = [] }: { startTimeKeys?: readonly string[] }) => {
  const now = String(getCurrentTime());
  keyValueStore.multiSet(startTimeKeys.map((key) => [key, now]));
};

export const getTTIStartTime = ({ key }: { key: string }) => toNumber(keyValueStore.get(key));

export const getTTITimeStartInNavigationRouteParams = (parameters?: { ttiTimeStart?: number | null } | null) =>
  parameters?.ttiTimeStart ?? null;

export const timeToInteraction = ({ parameters }: { parameters: object }) =>
  leanplumTrackEvent({ eventName: eventNames.TIME_TO_INTERACTION, parameters });

export const getNetworkDetails = async () => {
  const { type, isConnected, isInternetReachable, generation } = await readNetworkState();
  return {
    connection_type: type,
    is_active_network_connected: isConnected,
    is_internet_reachable: isInternetReachable,
    ...(type === 'cellular' && { network_type: generation }),
  };
};

const availableMemory = async () => {
  const bytes = await readMaximumMemory();
  return bytes ? { 'Available RAM': bytes / 2 ** 20 } : {};
};

export interface Measurement {
  /** The key under which `setTTIStartTime` has stored the start time. */
  startTimeToInteractionKey?: string;
  /** The start time, in seconds since 1970. If it is given, the stored start time isn't used. */
  startTime?: number | null;
  /** The duration in seconds, if the caller has measured it. Otherwise, it is calculated from the start time. */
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

const report = async ({
  startTimeToInteractionKey: key,
  startTime,
  eventDuration = 0,
  shouldRemoveTTIKey = false,
  merchantId = '',
  componentName = '',
  current_screen_name = '',
  previousScreenName = '',
  service = '',
  provider = '',
  ...others
}: Measurement) => {
  const now = getCurrentTime();
  const start = startTime || (key ? getTTIStartTime({ key }) : 0);
  if (!eventDuration && (!start || start > now)) return;
  if (key && shouldRemoveTTIKey) keyValueStore.deleteItem(key);

  const duration = eventDuration || roundNumberToTwoDecimals(now - start);
  // Wait until the app is idle, because reading the network and the memory now would delay the measured component.
  await new Promise<void>((goOn) => whenIdle(goOn));
  const [network, memory] = await Promise.all([getNetworkDetails(), availableMemory()]);
  timeToInteraction({
    parameters: {
      merchant_id: merchantId,
      component: componentName,
      app_session_id: envConfig.APP_TIME_START,
      duration,
      device_brand: deviceBrand,
      start_time: start,
      previous_screen_name: previousScreenName,
      service,
      provider,
      duration_type: typeof duration,
      timestamp: Math.round(now * 1000),
      current_screen_name,
      ...network,
      ...others,
      ...memory,
    },
  });
};

/** Reports in the background how long something took to become usable. Without a valid start time, nothing is sent. */
export const callTTIEvent = (measurement: Measurement) => {
  report(measurement).catch(() => {
    // Ignore the error, because the screen also works without this report.
  });
};

interface ComponentTiming extends Measurement {
  /** True as soon as the component is ready. */
  predicate?: boolean;
  /** The hook sets `current` to true when it reports the time, so that it reports only once. */
  isDoneTTI: { current: boolean };
  screenName?: string;
}

/**
 * Reports once how long a component took until it was ready. The screen's name is read a moment later, because the
 * screen history sometimes changes only after the component is drawn.
 */
export const useViewComponentTTI = ({ predicate = false, isDoneTTI, screenName, ...measurement }: ComponentTiming) => {
  useEffect(() => {
    if (!predicate || isDoneTTI.current) return;
    isDoneTTI.current = true;
    queueMicrotask(() => {
      const { currentScreen, previousScreen } = screenHistory();
      callTTIEvent({
        merchantId: activeMerchant().id,
        ...measurement,
        current_screen_name: screenName || currentScreen,
        previousScreenName: previousScreen,
      });
    });
  });
};
