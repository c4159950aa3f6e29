import { useSelector } from 'react-redux';
import { openNextTier } from '@/account/components/tier/openNextTier';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { useUpdateAppStateOnAccountUpgrade } from '@/profile/requests/useUpdateAppStateOnAccountUpgrade';
import { nextTierOf, tierNameOf } from '@/profile/rules/tiers';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';
import { tierTexts } from '@/profile/tierTexts';
import { AccountOption, type AccountOptionProps } from './AccountOption';

/** From the store's tier to the next one. */
export const VerifyAccount = (option: AccountOptionProps) => {
  const tier = useSelector(upgradeProfileSlice.selectors.tier);
  const { loading, leave, handleWebformMessage } = useUpdateAppStateOnAccountUpgrade({
    isResetNavigation: true,
    isCallApisOnClose: true,
  });
  const [name, next] = [tierTexts[tierNameOf(tier)], nextTierOf(tier)];
  const press = () => {
    const parameters = { button_name: ButtonNames.KYC_ACCESS, current_screen_name: screenNames.AccountActivity };
    click_button({ parameters: { ...parameters, state: name } });
    openNextTier(handleWebformMessage);
  };
  return (
    <AccountOption
      {...option}
      subTitle={next ? `${name} -> ${tierTexts[next]}` : name}
      handlePress={press}
      loading={loading}
      onLeaveWait={leave}
    />
  );
};
