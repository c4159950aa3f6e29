import { Activity, memo, useEffect } from 'react';
import { smartechLogin } from '@/analytics/destinations/smartech';
import { keyValueStore } from '@/core/keyValueStore';
import { navigationRef } from '@/core/navigation';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { toBoolean } from '@/core/values/typeTests';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';
import { FeatureStack } from './navigation/Destination';
import { type Plan, stacks } from './navigation/plans';
import { RootNavigationContainer } from './navigation/RootNavigationContainer';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStackParent } from './PrivateStackParent';
import { StartUp } from './start/StartUp';
import { useCacheNativePreferences } from './start/useCacheNativePreferences';
import type { Flags } from './start/useFlags';

const ProfileRefresh = fetchedAfterPaint(async () => (await import('./start/ProfileRefresh')).ProfileRefresh);

interface Inside {
  flags: Flags;
  gate: 'introduction' | 'questions' | 'open';
}

/** The screens that an owner has to finish before the app opens. Until then, no other screen can open. */
const before: Record<'introduction' | 'questions', Plan> = {
  introduction: stacks.EducationalScreenStack!,
  questions: { routes: { SecurityQuestions: 'SecurityQuestions' } },
};

const SignedInScreens = memo(({ flags, gate }: Inside) => {
  if (gate !== 'open') {
    return (
      <RootNavigationContainer key={gate} container={navigationRef}>
        <FeatureStack plan={before[gate]} />
      </RootNavigationContainer>
    );
  }
  if (flags === 'waiting' || flags === 'offline') return <ScreenWaiting isOffline={flags === 'offline'} />;
  return <PrivateStackParent />;
});

/** The signed-in app. A new store sees the introduction first. */
export const PrivateStack = ({ isShown, ...inside }: Inside & { isShown: boolean }) => {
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
        {isProfileDue ? (
          // The last sign-in stopped halfway, so the data on the phone may belong to another account. Wait for the new
          // profile.
          <ScreenWaiting />
        ) : (
          <>
            <StartUp areFlagsLoaded={inside.flags === 'loaded'} />
            <SignedInScreens {...inside} />
          </>
        )}
      </Activity>
    </>
  );
};
