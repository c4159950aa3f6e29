import { click_button, view_popup } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { openCustomerBook } from '@/storetools/components/openCustomerBook';

const { MerchantSelection, ComingSoonModal } = screenNames;

/** The values that a tool gets when the owner presses its tile. */
export interface ToolActions {
  screenName: string;
  setShowComingSoonModal: (isShown: boolean) => void;
}

/** Opens the credit book if the store can use it. Otherwise a message says that it is coming soon. */
export const onClickAddSuki = async ({ screenName, setShowComingSoonModal }: ToolActions) => {
  click_button({ parameters: { 'Button Name': ButtonNames.ADD_SUKI, current_screen_name: screenName } });
  if (keyValueStore.get(storageKeys.SHOW_END_CONSUMERS) === '1') return openCustomerBook();
  setShowComingSoonModal(true);
  view_popup({ parameters: { current_screen_name: screenName || MerchantSelection, popup_name: ComingSoonModal } });
};
