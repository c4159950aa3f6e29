import { useState } from 'react';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { isNuro } from '@/core/settings/editions';
import { type FeatureFlag, isFlagEnabled, saveFlagData } from '@/core/state/featureFlags';
import { featureFlagsSlice, updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { isSame } from '@/core/values/isSame';
import { SignInLost } from './runSignedIn';
import { useLoadsAtStart } from './useLoadsAtStart';
import { useZTLazyQuery } from './useZTLazyQuery';

export const getFeatureFlagsDocument = `
  query getFeatureFlags {
    get_feature_flags {
      flagKey: flag_key
      flagValue: flag_value
      flagStatus: flag_status
    }
  }
`;

/** Nuro, the edition without wallets, has exactly these features. The server's values are ignored. */
const nuroFeatures: readonly string[] = [
  featureFlagKeys.VUDARUR_ORDERING_FLOW,
  featureFlagKeys.SIMPLIFY_BROWSING,
  featureFlagKeys.SIMPLIFY_ORDERING,
  featureFlagKeys.IS_TOKARA_ENABLED,
  featureFlagKeys.IS_LEDRA_ENABLED,
];
const inThisEdition = (flag: FeatureFlag): FeatureFlag =>
  isNuro() ? { flagKey: flag.flagKey, flagValue: nuroFeatures.includes(flag.flagKey) } : flag;

const keep = (flags: readonly FeatureFlag[]) => {
  const statuses = flags.flatMap(({ flagKey, flagStatus }) =>
    flagStatus === undefined ? [] : [[flagKey, flagStatus]],
  );
  const news = {
    featureFlags: Object.fromEntries(flags.map(({ flagKey, flagValue }) => [flagKey, flagValue])),
    featureFlagStatus: Object.fromEntries(statuses),
  };
  // If the flags are the same as at the last start, nothing redraws.
  if (!isSame(read(featureFlagsSlice.selectors.all), news)) dispatch(updateFeatureFlags(news));
  saveFlagData(flags);
  // The customer book is one of the store's tools, so the flag `MANAGE_STORE` shows it, too.
  keyValueStore.set(storageKeys.SHOW_END_CONSUMERS, isFlagEnabled(featureFlagKeys.MANAGE_STORE) ? '1' : '0');
};

interface Outcome {
  /** Called when the app can go on. If no new flags have come, the flags of the last start are used. */
  onGetFeatureFlagsCompleted?: () => void;
  /** Called if the sign-in is lost. */
  onGetFeatureFlagsFailed?: () => void;
}

/** Loads the feature flags. If none come, the app asks for them again until they are there. */
export const useGetFeatureFlags = ({ onGetFeatureFlagsCompleted, onGetFeatureFlagsFailed }: Outcome) => {
  const [getFeatureFlagsLoading, setLoading] = useState(false);
  const { queryData } = useZTLazyQuery<{ get_feature_flags?: FeatureFlag[] | null }>({
    query: getFeatureFlagsDocument,
    location: 'GET_FEATURE_FLAGS',
    onCompleted: ({ get_feature_flags: flags }) => {
      if (flags?.length) keep(flags.map(inThisEdition));
      onGetFeatureFlagsCompleted?.();
      setLoading(false);
    },
    onError: (error) => {
      setLoading(false);
      if (error instanceof SignInLost) onGetFeatureFlagsFailed?.();
      else onGetFeatureFlagsCompleted?.();
    },
  });

  const { getFeatureFlags } = useLoadsAtStart({
    getFeatureFlags: async () => {
      setLoading(true);
      return Boolean((await queryData()).data?.get_feature_flags?.length);
    },
  });
  return { getFeatureFlags, getFeatureFlagsLoading };
};
