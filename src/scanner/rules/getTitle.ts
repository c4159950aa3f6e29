import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFeatureEnabled } from '@/core/state/featureFlags';

/** Removes the name Zentaro from a title if the store has no e-services. */
export const getTitle = (flags: Readonly<Record<string, unknown>>, title: string) =>
  isFeatureEnabled(flags, featureFlagKeys.ESERVICES) ? title : title.replace('Zentaro', '');
