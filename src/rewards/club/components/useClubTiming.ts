import { useEffect } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';

type StartKey = Extract<keyof typeof storageKeys, `TTI_START_MIRABO_${string}`>;

interface Opening {
  /** The screen from which the owner came. That screen has stored the start time. */
  fromScreen?: string;
  screenName: string;
  component: keyof typeof ttiComponentNames.MIRABO_PROMOS;
  start: StartKey;
}

/** Reports how long a screen of the club took to open. Without `fromScreen`, it reports nothing. */
export const useClubTiming = ({ fromScreen, screenName, component, start }: Opening) =>
  useEffect(() => {
    if (!fromScreen) return;
    callTTIEvent({
      current_screen_name: screenName,
      previousScreenName: fromScreen,
      componentName: ttiComponentNames.MIRABO_PROMOS[component],
      startTimeToInteractionKey: storageKeys[start],
      shouldRemoveTTIKey: true,
    });
  }, []);
