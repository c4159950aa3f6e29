import { useEffect, useState } from 'react';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { useAuthContext } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { MPinRootStack } from './navigation/MPinRootStack';
import { PublicStack } from './navigation/PublicStack';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStack } from './PrivateStack';
import { SplashScreen } from './screens/SplashScreen';
import { useRestoredSession } from './start/useCacheNativePreferences';
import { useMpinCheck } from './start/useMpinCheck';

const lastMoment = 300;

/** Switches between the signed-out and the signed-in app. */
export const Stacks = () => {
  const { isLoading, isSignout, mPinVerified } = useAuthContext();
  const [isSplashShown, setSplashShown] = useState(true);
  useRestoredSession();
  useEffect(() => emitAppEvent(appEventChannels.ON_RUN_UPDATES_ICON_ANIMATION), []);
  const mpin = useMpinCheck();

  useEffect(() => {
    if (!isLoading) setTimeout(() => setSplashShown(false), lastMoment);
  }, [isLoading]);

  if (isSplashShown) return <SplashScreen />;
  if (isSignout) return <PublicStack />;
  if (mPinVerified || mpin === 'passed' || !envConfig.IS_MPIN_ALLOWED) return <PrivateStack />;
  return mpin === 'required' ? <MPinRootStack /> : <ScreenWaiting />;
};
