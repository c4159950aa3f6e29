import { useCallback, useEffectEvent } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { useScreenFocusEffect } from '@/core/screenFocus';

interface Opening {
  screenName: string;
  /** Where the opener has noted the start. */
  startKey: string;
  componentName?: string;
  previousScreenName?: string;
}

/** Reports how long a screen took to open or to be gone back to, once for each start that its opener has noted. */
export const useOpeningReport = ({ screenName, startKey, componentName = screenName, ...others }: Opening) => {
  const report = useEffectEvent(() =>
    callTTIEvent({
      ...others,
      current_screen_name: screenName,
      componentName,
      startTimeToInteractionKey: startKey,
      shouldRemoveTTIKey: true,
    }),
  );
  useScreenFocusEffect(useCallback(() => report(), []));
};
