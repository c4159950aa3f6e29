import { useEffect } from 'react';
import {
  click_custom_category,
  click_FMCG_category,
  click_featured_category,
  exit_category,
  view_category_list,
  view_custom_list,
} from '@/analytics/events/browsing';
import { setTTIStartTimes } from '@/analytics/timing';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CategoryTile } from '@/contract/records/category';
import { read } from '@/core/state/store';
import { getCurrentTimestamp } from '@/core/values/dates';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';

/** Reports a press on a category or list next to the products. */
export const reportTilePressed = (tile: CategoryTile, current_screen_name: string) => {
  const { id, name, merchant_id, recommendation_id, isFeaturedCategory, isFeaturedCustomList } = tile;
  const name_of_category_clicked = name;
  click_FMCG_category({
    parameters: {
      name_of_category_clicked,
      merchant_id,
      name_of_carousel: CarouselNames.CATEGORY_SHELF,
      current_screen_name,
    },
  });
  if (isFeaturedCategory)
    click_featured_category({
      parameters: {
        current_screen_name,
        name_of_category_clicked,
        category_id: id,
        recommendation_id: recommendation_id ?? '',
      },
    });
  setTTIStartTimes({
    startTimeKeys: [
      storageKeys.TTI_START_SKU_ACTIVITY_VOUCHERS,
      storageKeys.TTI_START_CATEGORIES_SHELF,
      storageKeys.TTI_START_FEATURED_CATEGORIES_SHELF_UI,
    ],
  });
  if (isFeaturedCustomList) click_custom_category({ parameters: { current_screen_name, custom_list_id: id } });
};

export const reportCustomListShown = (custom_list_id: string, name: string, current_screen_name: string) =>
  view_custom_list({
    parameters: {
      merchant_id: read(activeMerchantSlice.selectors.merchant).id,
      'Name of custom list viewed': name,
      current_screen_name,
      custom_list_id,
    },
  });

/** Reports when a category is opened and when it is closed. */
export const useCategoryView = ({ id, name = '' }: Partial<CategoryTile>, screenName: string) => {
  const { runEventViewCategoryList } = view_category_list();
  useEffect(() => {
    if (!id) return;
    const stamp = getCurrentTimestamp();
    runEventViewCategoryList({
      merchant_id: read(activeMerchantSlice.selectors.merchant).id,
      name_of_category_viewed: name,
      screenName,
      merchants: DataContext.get().merchants,
      otherParams: { start_id: stamp },
    });
    return () => {
      exit_category({ parameters: { end_id: stamp, current_screen_name: screenName, use_case: name } });
    };
  }, [id, name, screenName, runEventViewCategoryList]);
};
