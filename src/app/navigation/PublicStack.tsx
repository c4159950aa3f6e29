import { memo } from 'react';
import { navigationPublicRef } from '@/core/navigation';
import { FeatureStack } from './Destination';
import { stacks } from './plans';
import { RootNavigationContainer } from './RootNavigationContainer';

/** All that an owner reaches without a session. */
export const PublicStack = memo(() => (
  <RootNavigationContainer container={navigationPublicRef}>
    <FeatureStack plan={stacks.PublicStack!} />
  </RootNavigationContainer>
));
