import { Activity, memo, useEffect } from 'react';
import { smartechLogin } from '@/analytics/destinations/smartech';
import { keyValueStore } from '@/core/keyValueStore';
import { navigationRef } from '@/core/navigation';
import { sessionOperations, useAuthContext } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { toBoolean } from '@/core/values/typeTests';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';
import { FeatureStack } from './navigation/Destination';
import { stacks } from './navigation/plans';
import { RootNavigationContainer } from './navigation/RootNavigationContainer';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStackParent } from './PrivateStackParent';
import { StartUp } from './start/StartUp';
import { useCacheNativePreferences } from './start/useCacheNativePreferences';
import type { Flags } from './start/useFlags';

const ProfileRefresh = fetchedAfterPaint(async () => (await import('./start/ProfileRefresh')).ProfileRefresh);

const SignedInScreens = memo(({ flags }: { flags: Flags }) => {
  const { showEducationalScreens, isTovraAccountQRLoginES } = useAuthContext();
  if (isTovraAccountQRLoginES || showEducationalScreens) {
    return (
      <RootNavigationContainer container={navigationRef}>
        <FeatureStack plan={stacks.EducationalScreenStack!} />
      </RootNavigationContainer>
    );
  }
  if (flags === 'waiting' || flags === 'offline') return <ScreenWaiting isOffline={flags === 'offline'} />;
  return <PrivateStackParent />;
});

/** All of the signed-in app: loads what its features start with, and shows a new store round first. */
export const PrivateStack = ({ isShown, flags }: { isShown: boolean; flags: Flags }) => {
  const isNewStore = toBoolean(keyValueStore.get(envConfig.IS_NEW_SELF_SIGNUP));
  useEffect(() => {
    smartechLogin();
    if (isNewStore) sessionOperations.setShowEducationalScreens(true);
  }, [isNewStore]);
  const { isProfileDue } = useCacheNativePreferences();
  return (
    <>
      {isProfileDue && <ProfileRefresh />}
      <Activity mode={isShown ? 'visible' : 'hidden'}>
        <StartUp areFlagsLoaded={flags === 'loaded'} />
        <SignedInScreens flags={flags} />
      </Activity>
    </>
  );
};
