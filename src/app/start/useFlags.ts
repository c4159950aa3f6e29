import { useEffect, useRef, useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { updateFetchingState } from '@/credit/state/creditServicesSlice';
import { whenIdle } from '@/platform/device/idle';
import { followConnection } from '@/platform/device/network';
import { useGetFeatureFlags } from '@/services/requests/useGetFeatureFlags';
import { patience } from './patience';

export type Flags = 'waiting' | 'offline' | 'stored' | 'loaded' | 'failed';

const hasStored = () => Object.keys(read(featureFlagsSlice.selectors.featureFlags)).length > 0;

/** Fetches the feature flags whenever the phone comes online. */
export const useFlags = ({ areStoredGood }: { areStoredGood: boolean }): Flags => {
  const [flags, setFlags] = useState<Flags>(() => (areStoredGood && hasStored() ? 'stored' : 'waiting'));
  const ends = useRef(0);
  const { getFeatureFlags } = useGetFeatureFlags({
    onGetFeatureFlagsCompleted: () => {
      ends.current++;
      // If the first try brings no flags, wait for the second one. Without flags, a new owner would see a shop without
      // goods.
      if (hasStored() || ends.current > 1) setFlags('loaded');
    },
    onGetFeatureFlagsFailed: () => setFlags((known) => (known === 'loaded' ? known : 'failed')),
  });

  useEffect(() => {
    if (flags !== 'waiting') return;
    const [next, wait] = hasStored()
      ? (['stored', patience.withoutAnswer] as const)
      : (['loaded', patience.forFirstFlags] as const);
    const timer = setTimeout(() => setFlags((known) => (known === 'waiting' ? next : known)), wait);
    return () => clearTimeout(timer);
  }, [flags]);

  useEffect(() => {
    let isStart = true;
    return followConnection((isConnected) => {
      const [before, now] = isConnected ? (['offline', 'waiting'] as const) : (['waiting', 'offline'] as const);
      setFlags((known) => (known === before ? now : known));
      if (!isConnected) return;
      // The app loads the credit limits at the start, so mark them as loading. Don't mark them when the phone comes
      // online again later, because the app may not load them then.
      const isUnknown = !envConfig.IS_NEW_HOME_SCREEN || !keyValueStore.get(storageKeys.STORE_CREDIT_DETAILS);
      if (isStart && isUnknown) dispatch(updateFetchingState({ fetchingLimits: true }));
      // With stored flags, the first screen doesn't wait for this request. So let the app draw that screen first.
      if (isStart && flags === 'stored') whenIdle(getFeatureFlags, 300);
      else getFeatureFlags();
      isStart = false;
      keyValueStore.set(storageKeys.IS_TRANSACTION_SAVED, false);
    });
  }, []);
  return flags;
};
