import { useEffect } from 'react';
import { smartechClearUserIdentity } from '@/analytics/destinations/smartech';
import { navigationRef } from '@/core/navigation';
import { FeatureStack } from './Destination';
import { stacks } from './plans';
import { RootNavigationContainer } from './RootNavigationContainer';

/** The MPIN screens by themselves, for a device that has to be verified before anything else opens. */
export const MPinRootStack = () => {
  // Somebody else may be holding the phone, so events must not name its owner.
  useEffect(() => void smartechClearUserIdentity(), []);
  return (
    <RootNavigationContainer container={navigationRef}>
      <FeatureStack plan={stacks.MPINStack!} />
    </RootNavigationContainer>
  );
};
