import { memo, useEffect } from 'react';
import { hanselLogEvent } from '@/analytics/destinations/smartech';
import { navigationRef } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { afterPaint } from '@/platform/device/idle';
import { followConnection } from '@/platform/device/network';
import { getProfile, getWallets, refreshCoins } from '@/profile/requests/userData';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';
import { features } from './features';
import { HeldPayment } from './HeldPayment';
import { PaymentResultGuard, runWaitingOpen } from './links/whenFrameReady';
import { RootNavigationContainer } from './navigation/RootNavigationContainer';
import { SignedInStack } from './navigation/SignedInStack';

const frame = features.flatMap((feature) => feature.frame ?? []).map((load) => fetchedAfterPaint(load, true));

const loads = {
  getProfile: async () => (await getProfile()) !== undefined,
  // If the wallets can't be loaded, the app tries again and again. After the first try, it uses `refreshCoins`, because
  // `getWallets` would also reload the activities each time.
  getWallets: async (isAgain: boolean) => (await (isAgain ? refreshCoins() : getWallets())) !== undefined,
};

const useInitialDataLoading = () => {
  const steps = useLoadsAtStart(loads);
  useEffect(
    () =>
      followConnection((isConnected) => {
        if (!isConnected) return;
        // The first screen needs neither the profile nor the wallets, so they load after it is drawn.
        afterPaint(() => {
          steps.getProfile();
          steps.getWallets();
        });
      }),
    [],
  );
};

/** A button for testers. It sends an event to the nudge service. */
const NudgeTest = () => (
  <ZTButton
    label="TEST  ZIDAZIV NUDGE"
    onPress={() =>
      hanselLogEvent({
        eventName: 'click_button',
        googleAnalyticsParameters: { Button_Name: 'test_nudge_go', Screen_Name: '' },
      })
    }
  />
);

/** The screens of the signed-in app, and the sheets and pop-ups that features show over them. */
export const PrivateStackParent = memo(() => {
  useInitialDataLoading();
  return (
    <RootNavigationContainer container={navigationRef} onReadyNavigation={runWaitingOpen}>
      {envConfig.INVALID_SESSION && <NudgeTest />}
      <HeldPayment />
      <PaymentResultGuard />
      <SignedInStack />
      {frame.map((Part, index) => (
        <Part key={index} />
      ))}
    </RootNavigationContainer>
  );
});
