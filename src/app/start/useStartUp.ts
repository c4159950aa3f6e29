import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { featureFlagKeys } from '@/contract/featureFlagKeys';
import { storageKeys } from '@/contract/storageKeys';
import type { StartUpSteps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/store';
import { updateFetchingState } from '@/credit/state/creditServicesSlice';
import { followConnection } from '@/platform/network';
import { useGetFeatureFlags } from '@/services/requests/useGetFeatureFlags';
import { useRefreshToken } from '@/services/requests/useRefreshToken';
import { runStartUpCalls } from './startUpCalls';

type Flags = 'waiting' | 'offline' | 'loaded' | 'failed';

/** Fetches the feature flags whenever the phone comes online, and loads the features' data once they are known. */
export const useStartUp = (steps: Partial<StartUpSteps>): Flags => {
  const [flags, setFlags] = useState<Flags>('waiting');
  const { getFeatureFlags } = useGetFeatureFlags({
    onGetFeatureFlagsCompleted: () => setFlags('loaded'),
    onGetFeatureFlagsFailed: () => setFlags((known) => (known === 'loaded' ? known : 'failed')),
  });

  useEffect(
    () =>
      followConnection((isConnected) => {
        const [before, now] = isConnected ? (['offline', 'waiting'] as const) : (['waiting', 'offline'] as const);
        setFlags((known) => (known === before ? now : known));
        if (!isConnected) return;
        if (!envConfig.IS_NEW_HOME_SCREEN) dispatch(updateFetchingState({ fetchingLimits: true }));
        getFeatureFlags();
        keyValueStore.set(storageKeys.IS_TRANSACTION_SAVED, false);
      }),
    [],
  );

  const { refreshToken } = useRefreshToken();
  const isLoaded = flags === 'loaded';
  const hasServices = useSelector((state: object) =>
    [featureFlagKeys.ESERVICES, featureFlagKeys.PAY_YOUR_SUPPLIERS]
      .map((key) => featureFlagsSlice.selectors.featureFlags(state)[key])
      .join(),
  );

  // The e-services load other data when one of these two flags changes, and the rest with them.
  useEffect(() => {
    if (!isLoaded) return;
    runStartUpCalls({ steps, flags: read(featureFlagsSlice.selectors.featureFlags), refreshToken });
  }, [isLoaded, hasServices]);

  return flags;
};
