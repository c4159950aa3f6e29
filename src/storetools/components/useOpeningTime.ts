import { useCallback } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { callTTIEvent } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { useScreenFocusEffect } from '@/core/screenFocus';

interface Opening {
  screenName: string;
  /** The storage key of the time when the owner opened the screen. */
  startKey: keyof typeof storageKeys;
  fromScreen?: string | null;
  componentName?: string;
}

/**
 * Reports how long the screen took to open, or to show again after the owner came back. Each start time is reported
 * once.
 */
export const useOpeningTime = ({ screenName, startKey, fromScreen, componentName = screenName }: Opening) => {
  const report = useEffectEvent(() =>
    callTTIEvent({
      current_screen_name: screenName,
      previousScreenName: fromScreen ?? '',
      componentName,
      startTimeToInteractionKey: storageKeys[startKey],
      shouldRemoveTTIKey: true,
    }),
  );
  useScreenFocusEffect(useCallback(() => report(), []));
};
