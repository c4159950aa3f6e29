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
    // Wait only for the rest of `shortestStart`. Subtract the time that has passed since the start. Then subtract the
    // same time again, because drawing the first screen will take about as long.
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
