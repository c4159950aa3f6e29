import { click_custom_category, click_FMCG_category, click_featured_category } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { getCurrentTime, setTTIStartTimes } from '@/analytics/timing';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { tileParameters } from '@/catalog/rules/listParameters';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CategoryTile } from '@/contract/records/category';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { parseJSONArrayString, toJSONStringify } from '@/core/values/json';
import {
  cartBonusCategory,
  myTopItemsFeaturedCategory,
  viewMoreCategoryPlaceholder,
} from '@/goods/rules/categories/builtInCategories';
import { getHeroMission } from '@/goods/rules/deals/heroMission';
import { getMerchant, isRecommendedMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice, updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { vouchersSlice } from '@/goods/state/vouchersSlice';

const { IS_TAPPED_RECOMMENDED_MERCHANTS } = storageKeys;

const tellPressed = (tile: CategoryTile) => {
  const { id, name = '', merchant_id, recommendation_id, isFeaturedCategory, isFeaturedCustomList } = tile;
  const current_screen_name = screenHistory().currentScreen;
  const isTopItems = id === myTopItemsFeaturedCategory.id;
  const mission = isTopItems && getHeroMission(read(vouchersSlice.selectors.skuAndTocVouchers));
  click_button({
    parameters: {
      current_screen_name,
      button_name: name,
      ...(isTopItems
        ? { state: mission ? 'with_mission_banner' : 'without_mission_banner' }
        : { time_stamp: getCurrentTime() }),
    },
  });
  if (isFeaturedCustomList) click_custom_category({ parameters: { current_screen_name, custom_list_id: id } });
  if (id === viewMoreCategoryPlaceholder.id) return;
  const name_of_category_clicked = name;
  click_FMCG_category({ parameters: { name_of_category_clicked, merchant_id, current_screen_name } });
  if (isFeaturedCategory)
    click_featured_category({
      parameters: { current_screen_name, recommendation_id, category_id: id, name_of_category_clicked },
    });
};

/** Handles a press on a tile among the categories. Some tiles open a list, a supplier or more categories. */
export const openCategoryTile = (tile: CategoryTile) => {
  tellPressed(tile);
  const { id, merchant_id } = tile;
  if (id === viewMoreCategoryPlaceholder.id) return navigate('Products', { screen: 'Vudarur', params: {} });
  const { merchants } = DataContext.get();
  const [first] = merchants;
  if (id === myTopItemsFeaturedCategory.id)
    return navigate('MyTopItems', { merchantId: tile.merchant_id || first?.id });

  const merchant = id === cartBonusCategory.id ? first : getMerchant(merchant_id ?? undefined, merchants);
  if (read(activeMerchantSlice.selectors.merchant).id !== merchant?.id)
    dispatch(updateActiveMerchant(merchant ?? { id: '' }));
  if (isRecommendedMerchant(tile)) {
    const tapped = parseJSONArrayString(keyValueStore.get(IS_TAPPED_RECOMMENDED_MERCHANTS));
    keyValueStore.set(IS_TAPPED_RECOMMENDED_MERCHANTS, toJSONStringify([...tapped, id]));
    return navigateToMerchantHome({ merchant });
  }
  setTTIStartTimes({
    startTimeKeys: [
      storageKeys.TTI_START_SKU_ACTIVITY_VOUCHERS,
      storageKeys.TTI_START_CATEGORIES_SHELF,
      storageKeys.TTI_START_FEATURED_CATEGORIES_SHELF_UI,
    ],
  });
  navigate('ProductShelfUI', tileParameters(tile));
};
