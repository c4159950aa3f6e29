import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { setTTIStartTime } from '@/analytics/timing';
import { CustomList } from '@/contract/catalog';
import { sections, states } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { keyValueStore } from '@/core/keyValueStore';
import { isBrivo } from '@/core/settings/editions';
import { read } from '@/core/state/store';
import { isActive, isUnserviceableStores } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { tabMenu } from './tabMenu';

const { SERVICES, ACCOUNT, ACTIVITIES, EXPRESS } = TAB_NAMES;

const timingKeys: { readonly [T in TabName]?: string } = {
  [ACCOUNT]: storageKeys.TTI_START_ACCOUNT_TAB,
  [SERVICES]: storageKeys.TTI_START_E_KALYO_TAB,
  [ACTIVITIES]: storageKeys.TTI_START_ACCOUNT_ORDERS_ACTIVITY,
};

/** Stores when a tab was pressed, so that its screen can measure how long it took to open. */
export const startTabTTI = (tab: TabName, isOpen: boolean) => {
  const key = timingKeys[tab];
  if (key && !isOpen) setTTIStartTime({ key });
  if (tab === ACCOUNT) setTTIStartTime({ key: storageKeys.TTI_START_PILL_CONTENT_CARD });
};

const experience = () => {
  const { store_type } = keyValueStore.getJSONObject(storageKeys.STORE_PROFILE);
  const { ORDERS } = read(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  return isUnserviceableStores(store_type) && !isActive(ORDERS) && !isBrivo() ? states.ESERVE_FIRST : states.DEFAULT;
};

export const reportPress = (tab: TabName, isSevenAmDeals: boolean) => {
  const { currentScreen: current_screen_name } = screenHistory();
  click_button({
    parameters:
      tab === EXPRESS
        ? { current_screen_name, button_name: tab }
        : {
            current_screen_name,
            button_name: isSevenAmDeals ? CustomList.OnSale : tabMenu[tab].title,
            section: sections.BOTTOM_NAVIGATION,
            state: experience(),
          },
  });
};
