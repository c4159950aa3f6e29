import { OrderingComingSoon } from '@/account/components/OrderingComingSoon';
import { click_popup_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { isActive, isUnserviceableStores } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { sharedModals } from '@/ui/modals/sharedModals';
import { openTab, type Refusal } from './openTab';

/** Opens a tab that the store can use although it can't order stock. */
const leadOn = () => {
  const { store_type } = keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
  const { ORDERS } = read(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  openTab(!isUnserviceableStores(store_type) || isActive(ORDERS) ? 'Home' : 'Services', false);
};

/** Tells the owner why a tab didn't open. */
export const TabRefusal = ({ refusal, onClose }: { refusal: Refusal | undefined; onClose: () => void }) => {
  if (!refusal) return null;
  const screenName = screenHistory().currentScreen;
  if (refusal === 'unserviceable') {
    return <OrderingComingSoon screenName={screenName} onClose={onClose} leadOn={leadOn} mustLeave />;
  }
  const close = () => {
    const parameters = {
      'Popup Name': popUpNames.ManageCommingSoon,
      'Button Name': ButtonNames.BUMALIK,
      current_screen_name: screenName,
    };
    click_popup_button({ parameters });
    onClose();
  };
  return <sharedModals.ComingSoonModal visible onCloseModal={close} />;
};
