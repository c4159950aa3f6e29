import { onNavigateToCompleteProfile } from '@/account/components/onNavigateToCompleteProfile';
import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { read } from '@/core/state/store';
import { ACCESS_POINTS } from '@/profile/rules/accountUpgradeConstants';
import { nextTierOf } from '@/profile/rules/tiers';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';

/** Leads to the next tier: the first time by a screen that explains it, later straight to the form. */
export const openNextTier = (handleMessage: RouteParams<'OpenHyperLinkInApp'>['handleMessage']) => {
  const { tier, educationScreenViewed } = read(upgradeProfileSlice.selectors.all);
  if (!nextTierOf(tier)) navigate('UpgradeSuccessScreen', { tier });
  else if (educationScreenViewed) onNavigateToCompleteProfile(ACCESS_POINTS.CENTRAL, handleMessage);
  else navigate('Account', { screen: 'UpgradeToSilverEducationScreen' });
};
