import { useCallback, useEffectEvent } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { useScreenFocusEffect } from '@/core/screenFocus';

interface Opening {
  screenName: string;
  /** Where whoever has opened the screen has noted the start. */
  startKey: keyof typeof storageKeys;
  fromScreen?: string | null;
  componentName?: string;
}

/** Reports how long the screen took to open, or to be gone back to: once for each start that was noted. */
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
