import type { ComponentType } from 'react';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { miraboPromos } from '@/core/appTexts/ordering';
import { texts } from '@/home/texts';
import { MiraboIcon } from '@/rewards/club/components/MiraboIcon';
import { navigateToValuroHome } from '@/rewards/requests/getStoreSkus';
import { getStoreStatus } from '@/rewards/requests/getStoreStatus';
import { openCashManager } from '@/storetools/components/openCashManager';
import { onClickAddSuki, type ToolActions } from './onClickAddSuki';

export const onClickCashManager = ({ screenName }: { screenName: string }) => {
  if (screenName) {
    click_button({ parameters: { 'Button Name': ButtonNames.CASH_MANAGER, current_screen_name: screenName } });
  }
  openCashManager(screenNames.MerchantSelection);
};

export interface SukiServicesItem {
  /** If a feature flag shows or hides the tool, this is also the key of that flag. */
  id: string;
  title: string;
  icon?: string;
  /** Draws the icon if it isn't one of the app's own icons. */
  iconComponent?: ComponentType<{ width: number; height: number; fillColor: string; bgColor: string }>;
  onClickHandler: (actions: ToolActions) => unknown;
}

const { CASH_MANAGER, VALURO, MIRABO_PROMOS } = featureFlagKeys;

/** The tools that help the owner to run the store, in the order of their tiles. */
export const storeTools: readonly SukiServicesItem[] = [
  { id: 'suki_book', title: texts.CREDIT_BOOK, icon: 'book', onClickHandler: onClickAddSuki },
  { id: CASH_MANAGER, title: appStrings.CASH_MANAGER, icon: 'wallet', onClickHandler: onClickCashManager },
  { id: VALURO, title: appStrings.PRICE_CHALLENGE, icon: 'tag', onClickHandler: navigateToValuroHome },
  { id: MIRABO_PROMOS, title: miraboPromos, iconComponent: MiraboIcon, onClickHandler: getStoreStatus },
];
