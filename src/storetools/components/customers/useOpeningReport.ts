import { useEffect, useEffectEvent } from 'react';
import { callTTIEvent } from '@/analytics/timing';

interface Opening {
  screenName: string;
  /** Where the opener has noted the start. */
  startKey: string;
  componentName?: string;
  previousScreenName?: string;
}

/** Reports once how long a screen took to open, if whoever opened it has noted the start. */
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
  useEffect(() => report(), []);
};
