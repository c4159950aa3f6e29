import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { openCashManager } from '@/storetools/components/openCashManager';

export const onClickCashManager = ({ screenName }: { screenName: string }) => {
  if (screenName) {
    click_button({ parameters: { 'Button Name': ButtonNames.CASH_MANAGER, current_screen_name: screenName } });
  }
  openCashManager(screenNames.MerchantSelection);
};
