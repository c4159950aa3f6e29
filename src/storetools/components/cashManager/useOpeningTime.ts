import { useEffect } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { storageKeys } from '@/contract/storageKeys';

interface Opening {
  screenName: string;
  /** Where whoever has opened the screen has noted the start. */
  startKey: keyof typeof storageKeys;
  fromScreen?: string | null;
  componentName?: string;
}

/** Reports once how long the screen took to open. */
export const useOpeningTime = ({ screenName, startKey, fromScreen, componentName = screenName }: Opening) =>
  useEffect(() => {
    callTTIEvent({
      current_screen_name: screenName,
      previousScreenName: fromScreen ?? '',
      componentName,
      startTimeToInteractionKey: storageKeys[startKey],
      shouldRemoveTTIKey: true,
    });
  }, []);
