import { memo, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { features } from '@/app/features';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { Feature, StartUpSteps } from '@/core/feature';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { read } from '@/core/state/store';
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

const { featureFlags } = featureFlagsSlice.selectors;
const serviceFlags = [featureFlagKeys.ESERVICES, featureFlagKeys.PAY_YOUR_SUPPLIERS];

/** Loads the features' data once the flags are there. Each source of steps redraws by itself when its requests change. */
export const StartUp = memo(({ areFlagsLoaded }: { areFlagsLoaded: boolean }) => {
  const [steps] = useState<Partial<StartUpSteps>>({});
  const { refreshToken } = useRefreshToken();
  const services = useSelector((state: object) => serviceFlags.map((key) => featureFlags(state)[key]).join());

  // The e-services load other data when one of these two flags changes, and the rest with them.
  useEffect(() => {
    if (areFlagsLoaded) return runStartUpCalls({ steps, flags: read(featureFlags), refreshToken });
  }, [areFlagsLoaded, services]);

  return hooks.map((useSteps, index) => (
    <Boundary key={index}>
      <StepSource useSteps={useSteps} steps={steps} />
    </Boundary>
  ));
});
