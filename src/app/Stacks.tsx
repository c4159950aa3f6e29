import { Activity, useEffect } from 'react';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { endedSessions, useAuthContext } from '@/core/session';
import { PublicStack } from './navigation/PublicStack';
import { SignedIn } from './SignedIn';
import { useRestoredSession } from './start/useCacheNativePreferences';

/** A start that is over sooner only flickers. The clock runs from the moment in which the owner opened the app. */
const shortestStart = 300;

interface Props {
  /** While the splash is up, the screens are drawn unseen: they are there when it goes. */
  isShown: boolean;
  /** The splash may go. */
  onReady: () => void;
}

/** Switches between the signed-out and the signed-in app. */
export const Stacks = ({ isShown, onReady }: Props) => {
  const { isLoading, isSignout } = useAuthContext();
  useRestoredSession();
  useEffect(() => emitAppEvent(appEventChannels.ON_RUN_UPDATES_ICON_ANIMATION), []);

  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(onReady, shortestStart - performance.now());
    return () => clearTimeout(timer);
  }, [isLoading]);

  if (isLoading) return null;
  // Whoever signs in next is asked anew.
  if (!isSignout) return <SignedIn key={endedSessions()} isShown={isShown} />;
  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      <PublicStack />
    </Activity>
  );
};
