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

interface Opening {
  activityCategoryName?: string;
  /** The list shows what was chosen for it; without this it only loads again. */
  shouldUpdateActivityList?: boolean;
  isGoBack?: boolean;
  /** The screen that it is opened from. */
  from?: string;
}

interface Shortcut extends Opening {
  subcategory?: ActivityCategoryRecord;
}

/** Opens the list of activities for a shortcut of the dashboard. */
export const onPressActivitiesShortcut = ({
  subcategory: chosen,
  activityCategoryName,
  shouldUpdateActivityList = true,
  isGoBack = false,
  from = '',
}: Shortcut) => {
  if (!chosen) return;
  const isOfOrders = activityCategoryName === ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders;
  const filter = (isOfOrders ? chosen.search_str : chosen.filter_default_text) || null;
  dispatch(
    updateActivitiesDashboard(
      shouldUpdateActivityList
        ? {
            selectedActivitySubcategory: chosen,
            activityListCategory: chosen.category ?? null,
            activityListSubcategory: null,
            activityListFilter: filter,
            activityFilterType: chosen.filter_type ?? null,
            activityFilterLabel: filter && (chosen.label ?? null),
          }
        : { activityListReloadTimeStamp: Date.now() / 1000 },
    ),
  );
  navigate('ActivitiesList', { isGoBack, from });
};

interface ActivityList extends Opening {
  activityCategoryName: string;
  /** Goes before the category. Blanks in the known names don't count. */
  activitySubcategoryName?: string;
  /** One of the category's filters; 0 is none. */
  filterIndex?: number;
}

const findCategory = ({ activityCategoryName, activitySubcategoryName }: ActivityList) => {
  const { activitiesCategories = [], activitiesSubCategories = [] } = keyValueStore.getJSONObject<CategoryData>(
    storageKeys.ACTIVITIES_CATEGORY_SUBCATEGORY_DATA,
  );
  return activitySubcategoryName
    ? activitiesSubCategories.find(({ subcategory }) => subcategory?.replace(/\s/g, '') === activitySubcategoryName)
    : activitiesCategories.find(({ category }) => category === activityCategoryName);
};

const narrowed = (record: ActivityCategoryRecord, filterIndex = 0): ActivityCategoryRecord => {
  const filter = filterIndex > 0 && Array.isArray(record.filters) ? record.filters[filterIndex] : undefined;
  return filter ? { ...record, ...filter, filter_default_text: record.category } : record;
};

/** Opens the list of one kind of activities. It does nothing before the phone has learned the kinds. */
export const navigateToCategorizedActivityList = ({ filterIndex, ...list }: ActivityList) => {
  const category = findCategory(list);
  if (category) onPressActivitiesShortcut({ ...list, subcategory: narrowed(category, filterIndex) });
};
