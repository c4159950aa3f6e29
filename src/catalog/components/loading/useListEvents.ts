import { useEffect, useRef } from 'react';
import { view_category_list } from '@/analytics/events/browsing';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, setTTIStartTimes } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import type { WantedList } from '@/catalog/requests/lists/loadList';
import { storageKeys } from '@/contract/names/storageKeys';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { DataContext } from '@/goods/state/dataContext';
import { handleViewCustomList } from './handleViewCustomList';

const { MP_TAG_ID, SUPER_DEALS, ORDER_AGAIN } = PRODUCTS_LIST_SOURCE;
const { TTI_START_SKU_ACTIVITY, TTI_START_SKU_LIST_API } = storageKeys;

export interface ListReport {
  screenName?: string;
  customListName?: string;
}

/** Reports which list the owner sees, and how long a category took to load. */
export const useListEvents = (list: WantedList | undefined, isShown: boolean, report: ListReport) => {
  const { runEventViewCategoryList } = view_category_list();
  const hasToldCategory = useRef(false);
  const { source, category, merchantId } = list ?? {};
  const isCategory = source === MP_TAG_ID;
  useEffect(() => {
    if (isCategory) setTTIStartTimes({ startTimeKeys: [TTI_START_SKU_ACTIVITY, TTI_START_SKU_LIST_API] });
  }, [isCategory, category?.id]);

  useEffect(() => {
    if (!isShown) return;
    const { screenName = '', customListName } = report;
    if (source === SUPER_DEALS || source === ORDER_AGAIN) {
      handleViewCustomList({ merchantId, params: { customListName, screenName } });
    }
    if (!isCategory) return;
    callTTIEvent({
      current_screen_name: screenName,
      merchantId,
      startTimeToInteractionKey: TTI_START_SKU_LIST_API,
      componentName: ttiComponentNames.SKU_ACTIVITY.skuListApi,
      previousScreenName: screenHistory().previousScreen,
      shouldRemoveTTIKey: true,
    });
    if (hasToldCategory.current) return;
    hasToldCategory.current = true;
    const { merchants } = DataContext.get();
    runEventViewCategoryList({
      name_of_category_viewed: category?.name,
      merchant_id: merchantId,
      merchants,
      screenName,
    });
  }, [isShown, source, category?.id]);
};
