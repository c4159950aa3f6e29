import { useEffect } from 'react';
import { getProfile, getWallets } from '@/account/requests/userData';
import { navigationRef } from '@/core/navigation';
import { followConnection } from '@/platform/network';
import { features } from './features';
import { RootNavigationContainer } from './navigation/RootNavigationContainer';
import { SignedInStack } from './navigation/SignedInStack';

const frame = features.flatMap((feature) => feature.frame ?? []);

const useInitialDataLoading = () =>
  useEffect(
    () =>
      followConnection((isConnected) => {
        if (!isConnected) return;
        getProfile();
        getWallets();
      }),
    [],
  );

/** The screens of the signed-in app, and what features lay over them. */
export const PrivateStackParent = () => {
  useInitialDataLoading();
  return (
    <RootNavigationContainer container={navigationRef}>
      <SignedInStack />
      {frame.map((Part, index) => (
        <Part key={index} />
      ))}
    </RootNavigationContainer>
  );
};
