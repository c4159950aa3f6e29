import { useEffect } from 'react';
import { smartechClearUserIdentity } from '@/analytics/destinations/smartech';
import { navigationRef } from '@/core/navigation';
import { FeatureStack } from './Destination';
import { stacks } from './plans';
import { RootNavigationContainer } from './RootNavigationContainer';

/** The MPIN screens by themselves, for a device that has to be verified before anything else opens. */
export const MPinRootStack = () => {
  // The person who holds the phone may not be its owner.
  useEffect(() => void smartechClearUserIdentity(), []);
  return (
    <RootNavigationContainer container={navigationRef}>
      <FeatureStack plan={stacks.MPINStack!} />
    </RootNavigationContainer>
  );
};
