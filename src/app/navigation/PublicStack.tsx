import { memo } from 'react';
import { navigationPublicRef } from '@/core/navigation';
import { FeatureStack } from './Destination';
import { stacks } from './plans';
import { RootNavigationContainer } from './RootNavigationContainer';

/** All screens that an owner can open without a sign-in. */
export const PublicStack = memo(() => (
  <RootNavigationContainer container={navigationPublicRef}>
    <FeatureStack plan={stacks.PublicStack!} />
  </RootNavigationContainer>
));
