import { memo, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { features } from '@/app/features';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { emitAppEvent, refreshEvents } from '@/core/events';
import type { Feature, StartUpSteps } from '@/core/feature';
import { useNewDay } from '@/core/screenFocus';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { setEarliestDeliveryDates } from '@/goods/state/clusterDeliveryInfoSlice';
import { getWallets } from '@/profile/requests/userData';
import { useRefreshToken } from '@/services/requests/useRefreshToken';
import { Boundary } from '@/ui/components/Boundary';
import { runStartUpCalls } from './startUpCalls';

interface Props {
  steps: Partial<StartUpSteps>;
}

const StepSource = ({ useSteps, steps }: Props & { useSteps: NonNullable<Feature['useStartUp']> }) => {
  const given = useSteps();
  useEffect(() => {
    Object.assign(steps, given);
  });
  return null;
};

const hooks = features.flatMap(({ useStartUp }) => useStartUp ?? []);

/**
 * On a new day, loads the delivery dates, the fee for an early delivery, the cart's products and the wallets again.
 * `runStartUpCalls` loads the rest. Open screens load their own data again, see `useLoad`.
 */
const beginDay = () => {
  dispatch(setEarliestDeliveryDates([]));
  emitAppEvent(refreshEvents.cart);
  getWallets();
};

const { featureFlags } = featureFlagsSlice.selectors;
const { ESERVICES, PAY_YOUR_SUPPLIERS, VUDARUR_ORDERING_FLOW } = featureFlagKeys;
const serviceFlags = [ESERVICES, PAY_YOUR_SUPPLIERS, VUDARUR_ORDERING_FLOW];

/**
 * Loads the features' data once the flags are there, and again on each new day. Each feature's hook has a component of
 * its own, so that a change in one feature doesn't redraw the others.
 */
export const StartUp = memo(({ areFlagsLoaded }: { areFlagsLoaded: boolean }) => {
  const [steps] = useState<Partial<StartUpSteps>>({});
  const { refreshToken } = useRefreshToken();
  const services = useSelector((state: object) => serviceFlags.map((key) => featureFlags(state)[key]).join());

  const [days, setDays] = useState(0);
  useNewDay(() => {
    beginDay();
    setDays(days + 1);
  });

  // If one of the `serviceFlags` changes, the e-services or the shop need other data, so everything loads again.
  useEffect(() => {
    if (areFlagsLoaded) return runStartUpCalls({ steps, flags: read(featureFlags), refreshToken });
  }, [areFlagsLoaded, services, days]);

  return hooks.map((useSteps, index) => (
    <Boundary key={index}>
      <StepSource useSteps={useSteps} steps={steps} />
    </Boundary>
  ));
});
