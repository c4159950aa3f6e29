import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/store';
import { updateActivitiesDashboard } from '@/orders/state/activitiesDashboardSlice';

interface CategoryData {
  activitiesCategories: ActivityCategoryRecord[];
  activitiesSubCategories: ActivityCategoryRecord[];
}

interface ActivityList {
  activityCategoryName: string;
  /** Goes before the category. Blanks in the known names don't count. */
  activitySubcategoryName?: string;
  isGoBack?: boolean;
}

const findCategory = ({ activityCategoryName, activitySubcategoryName }: ActivityList) => {
  const { activitiesCategories = [], activitiesSubCategories = [] } = keyValueStore.getJSONObject<CategoryData>(
    storageKeys.ACTIVITIES_CATEGORY_SUBCATEGORY_DATA,
  );
  return activitySubcategoryName
    ? activitiesSubCategories.find(({ subcategory }) => subcategory?.replace(/\s/g, '') === activitySubcategoryName)
    : activitiesCategories.find(({ category }) => category === activityCategoryName);
};

/** Opens the list of one kind of activities. It does nothing before the phone has learned the kinds. */
export const navigateToCategorizedActivityList = ({ isGoBack = false, ...list }: ActivityList) => {
  const category = findCategory(list);
  if (!category) return;
  const isOfOrders = list.activityCategoryName === ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders;
  const filter = (isOfOrders ? category.search_str : category.filter_default_text) || null;
  dispatch(
    updateActivitiesDashboard({
      selectedActivitySubcategory: category,
      activityListCategory: category.category ?? null,
      activityListSubcategory: null,
      activityListFilter: filter,
      activityFilterType: category.filter_type ?? null,
      activityFilterLabel: filter && (category.label ?? null),
    }),
  );
  navigate('ActivitiesList', { isGoBack, from: '' });
};
