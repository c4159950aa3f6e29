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

/** Seconds since the epoch, with fraction. */
export const getCurrentTime = () => Date.now() / 1000;

/** Notes now as the start of what the key names, to be measured on another screen. */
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
  // What is timed is about to be shown.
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

/** Reports how long something took to become usable, in the background. Without a valid start nothing is sent. */
export const callTTIEvent = (measurement: Measurement) => {
  report(measurement).catch(() => {
    // A time that can't be told is no failure of the screen.
  });
};

interface ComponentTiming extends Measurement {
  /** The component is ready. */
  predicate?: boolean;
  /** Held by the caller, so that one showing is reported once. */
  isDoneTTI: { current: boolean };
  screenName?: string;
}

/**
 * Reports the time to interaction of a component once, when it is ready. Its screen may join the history only after
 * the component is drawn, so that is asked a moment later.
 */
export const useViewComponentTTI = ({ predicate = false, isDoneTTI, screenName, ...measurement }: ComponentTiming) => {
  useEffect(() => {
    if (!predicate || isDoneTTI.current) return;
    isDoneTTI.current = true;
    queueMicrotask(() => {
      const { currentScreen, previousScreen } = screenHistory();
      callTTIEvent({
        ...measurement,
        merchantId: activeMerchant().id,
        current_screen_name: screenName || currentScreen,
        previousScreenName: previousScreen,
      });
    });
  });
};
