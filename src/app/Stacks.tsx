import { Activity, useEffect } from 'react';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { useAuthContext, useGate } from '@/core/session';
import { PublicStack } from './navigation/PublicStack';
import { SignedIn } from './SignedIn';
import { useRestoredSession } from './start/useCacheNativePreferences';

/**
 * A start that is over sooner only flickers. The clock runs from the moment in which the owner opened the app, and the
 * first screen takes about as long to draw as all that has come before.
 */
const shortestStart = 300;

interface Props {
  /** While the splash is up, the screens are drawn unseen: they are there when it goes. */
  isShown: boolean;
  /** The splash may go. */
  onReady: () => void;
}

/** Switches between the sign-in and the signed-in app. */
export const Stacks = ({ isShown, onReady }: Props) => {
  const { isLoading, signIns } = useAuthContext();
  const gate = useGate();
  useRestoredSession();
  useEffect(() => emitAppEvent(appEventChannels.ON_RUN_UPDATES_ICON_ANIMATION), []);

  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(onReady, shortestStart - 2 * performance.now());
    return () => clearTimeout(timer);
  }, [isLoading]);

  if (gate === 'starting' || gate === 'update' || gate === 'blocked') return null;
  if (gate === 'signedOut' || gate === 'expired') {
    return (
      <Activity mode={isShown ? 'visible' : 'hidden'}>
        <PublicStack key={gate} />
      </Activity>
    );
  }
  // Whoever signs in is asked anew, and the app loads all that it starts with.
  return <SignedIn key={signIns} isShown={isShown} />;
};
