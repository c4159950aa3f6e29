import { useSelector } from 'react-redux';
import { onNavigateToCompleteProfile } from '@/account/components/onNavigateToCompleteProfile';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { read } from '@/core/state/store';
import { useUpdateAppStateOnAccountUpgrade } from '@/profile/requests/useUpdateAppStateOnAccountUpgrade';
import { ACCESS_POINTS } from '@/profile/rules/accountUpgradeConstants';
import { nextTierOf, tierNameOf } from '@/profile/rules/tiers';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';
import { tierTexts } from '@/profile/tierTexts';

/** Gives the store's tier, and a function `open` that shows the next step towards a higher tier. */
export const useNextTier = () => {
  const tier = useSelector(upgradeProfileSlice.selectors.tier);
  const { loading, leave, handleWebformMessage } = useUpdateAppStateOnAccountUpgrade({
    isResetNavigation: true,
    isCallApisOnClose: true,
  });
  const name = tierTexts[tierNameOf(tier)];
  const next = nextTierOf(tier);
  const open = () => {
    const parameters = { button_name: ButtonNames.KYC_ACCESS, current_screen_name: screenNames.AccountActivity };
    click_button({ parameters: { ...parameters, state: name } });
    if (!next) navigate('UpgradeSuccessScreen', { tier });
    else if (read(upgradeProfileSlice.selectors.educationScreenViewed)) {
      onNavigateToCompleteProfile(ACCESS_POINTS.CENTRAL, handleWebformMessage);
    } else navigate('Account', { screen: 'UpgradeToSilverEducationScreen' });
  };
  return { tier, name, next: next && tierTexts[next], open, loading, leave };
};
