import { Activity, useEffect } from 'react';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { useAuthContext } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { MPinRootStack } from './navigation/MPinRootStack';
import { PublicStack } from './navigation/PublicStack';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStack } from './PrivateStack';
import { useRestoredSession } from './start/useCacheNativePreferences';
import { useMpinCheck } from './start/useMpinCheck';

const lastMoment = 300;

interface Props {
  /** While the splash is up, the screens are drawn unseen: they are there when it goes. */
  isShown: boolean;
  /** The splash may go. */
  onReady: () => void;
}

/** Switches between the signed-out and the signed-in app. */
export const Stacks = ({ isShown, onReady }: Props) => {
  const { isLoading, isSignout, mPinVerified } = useAuthContext();
  useRestoredSession();
  useEffect(() => emitAppEvent(appEventChannels.ON_RUN_UPDATES_ICON_ANIMATION), []);
  const mpin = useMpinCheck();

  useEffect(() => {
    if (!isLoading) setTimeout(onReady, lastMoment);
  }, [isLoading]);

  if (!isSignout && (mPinVerified || mpin === 'passed' || !envConfig.IS_MPIN_ALLOWED)) {
    return <PrivateStack isShown={isShown} />;
  }
  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      {isSignout && <PublicStack />}
      {!isSignout && (mpin === 'required' ? <MPinRootStack /> : <ScreenWaiting />)}
    </Activity>
  );
};
