import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/buttonNames';
import { screenNames } from '@/contract/screenNames';
import { navigate } from '@/core/navigation';
import { toCashManagerStackScreenGenerator } from '@/storetools/components/toCashManagerStackScreenGenerator';

export const onClickCashManager = ({ screenName }: { screenName: string }) => {
  const { toScreen: screen } = toCashManagerStackScreenGenerator();
  if (screenName) {
    click_button({ parameters: { 'Button Name': ButtonNames.CASH_MANAGER, current_screen_name: screenName } });
  }
  navigate('CashManagerStack', { screen, params: { fromScreen: screenNames.MerchantSelection } });
};
