import { useEffect, useState } from 'react';
import { keyValueStore } from '@/core/keyValueStore';

/** A feature that the back end switches on and off. Its key is one of `featureFlagKeys`. */
export interface FeatureFlag {
  flagKey: string;
  flagValue: unknown;
  flagStatus?: string;
}

// Functions for the flags that the device stores in `keyValueStore`

export const saveFlagData = (flags: readonly FeatureFlag[]) =>
  keyValueStore.multiSet(flags.map(({ flagKey, flagValue }) => [flagKey, flagValue]));

export const isFlagEnabled = (flagKey: string): boolean => keyValueStore.getBoolean(flagKey) ?? false;

/** Gives the stored flag. The first render always gets true, because the stored flag is read after it. */
export const useGetFeatureFlag = (flagKey: string) => {
  const [flagEnabled, setFlagEnabled] = useState(true);
  useEffect(() => setFlagEnabled(isFlagEnabled(flagKey)), [flagKey]);
  return { flagEnabled };
};

// Functions for the flags in `featureFlagsSlice`

export const isFeatureEnabled = (flags: Readonly<Record<string, unknown>> | undefined, flagKey: string): boolean =>
  Boolean(flags?.[flagKey]);

export const getFeatureFlagStatus = (statuses: Readonly<Record<string, string>> | undefined, flagKey: string) =>
  statuses?.[flagKey];

export const isFeatureFlagStatusInActive = (status?: string) => status === 'INACTIVE';
