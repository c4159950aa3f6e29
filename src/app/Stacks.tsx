import { Activity, useEffect } from 'react';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { useAuthContext, useGate } from '@/core/session';
import { PublicStack } from './navigation/PublicStack';
import { SignedIn } from './SignedIn';
import { useRestoredSession } from './start/useCacheNativePreferences';

/** In milliseconds. The splash stays at least this long, because a shorter one would only flicker. */
const shortestStart = 300;

interface Props {
  /** False while the splash is shown. The app already draws its screens then, but hides them. */
  isShown: boolean;
  /** Called when the splash can close. */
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
    // Wait only for the rest of `shortestStart`. The time since the start is subtracted twice: once because it has
    // passed, and once because drawing the first screen will take about the same time.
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
  // After each sign-in, everything is drawn again, so that the app checks the owner and loads its data.
  return <SignedIn key={signIns} isShown={isShown} />;
};
