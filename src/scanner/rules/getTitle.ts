import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFeatureEnabled } from '@/core/state/featureFlags';

/** Only stores with e-services see the name Zentaro in titles about its agents. */
export const getTitle = (flags: Readonly<Record<string, unknown>>, title: string) =>
  isFeatureEnabled(flags, featureFlagKeys.ESERVICES) ? title : title.replace('Zentaro', '');
