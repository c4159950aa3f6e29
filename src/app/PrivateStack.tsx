import { useEffect, useState } from 'react';
import { smartechLogin } from '@/analytics/destinations/smartech';
import type { StartUpSteps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { navigationRef } from '@/core/navigation';
import { sessionOperations, useAuthContext } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { toBoolean } from '@/core/values/typeTests';
import { FeatureStack } from './navigation/Destination';
import { stacks } from './navigation/plans';
import { RootNavigationContainer } from './navigation/RootNavigationContainer';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStackParent } from './PrivateStackParent';
import { StepSources } from './start/StepSources';
import { useCacheNativePreferences } from './start/useCacheNativePreferences';
import { useStartUp } from './start/useStartUp';

const SignedInScreens = ({ flags }: { flags: ReturnType<typeof useStartUp> }) => {
  const { showEducationalScreens, isTovraAccountQRLoginES } = useAuthContext();
  if (isTovraAccountQRLoginES || showEducationalScreens) {
    return (
      <RootNavigationContainer container={navigationRef}>
        <FeatureStack plan={stacks.EducationalScreenStack!} />
      </RootNavigationContainer>
    );
  }
  if (flags === 'loaded' || flags === 'failed') return <PrivateStackParent />;
  return <ScreenWaiting isOffline={flags === 'offline'} />;
};

/** All of the signed-in app: loads what its features start with, and shows a new store round first. */
export const PrivateStack = () => {
  const isNewStore = toBoolean(keyValueStore.get(envConfig.IS_NEW_SELF_SIGNUP));
  useEffect(() => {
    smartechLogin();
    if (isNewStore) sessionOperations.setShowEducationalScreens(true);
  }, [isNewStore]);
  useCacheNativePreferences();
  const [steps] = useState<Partial<StartUpSteps>>({});
  const flags = useStartUp(steps);
  return (
    <>
      <StepSources steps={steps} />
      <SignedInScreens flags={flags} />
    </>
  );
};
