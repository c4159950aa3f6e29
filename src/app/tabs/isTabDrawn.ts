import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { envConfig } from '@/core/settings/envConfig';
import { isFeatureEnabled } from '@/core/state/featureFlags';

const { ACTIVITIES, MANAGE, MESSAGES, PAY, PAY_SUPPLIER, PRODUCTS, SERVICES } = TAB_NAMES;

const neededFlags: { readonly [T in TabName]?: string } = {
  [PRODUCTS]: featureFlagKeys.VUDARUR_ORDERING_FLOW,
  [SERVICES]: featureFlagKeys.ESERVICES,
  [MANAGE]: featureFlagKeys.MIRABO_PROMOS,
  [ACTIVITIES]: featureFlagKeys.ACTIVITIES,
  [PAY_SUPPLIER]: featureFlagKeys.IS_PAY_ENABLED,
  [PAY]: featureFlagKeys.IS_PAY_LANDING_ENABLED,
};

/** True if the bar shows a tab. Other tabs can still be opened from elsewhere. */
export const isTabDrawn = (tab: TabName, flags: Readonly<Record<string, unknown>>) => {
  if (tab === MESSAGES || (tab === PAY && envConfig.HIDE_WALLETS)) return false;
  const flag = neededFlags[tab];
  return !flag || isFeatureEnabled(flags, flag);
};
