import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { storedCategories } from '@/orders/requests/activities/categories';
import { SEE_MORE_ACTIVITIES_CONFIG } from '@/orders/rules/activities/shortcuts';
import { updateActivitiesDashboard } from '@/orders/state/activitiesDashboardSlice';

interface Opening {
  activityCategoryName?: string;
  /** True to filter the list by the chosen kind of activity. False to keep the list's current filters. */
  shouldUpdateActivityList?: boolean;
  isGoBack?: boolean;
  /** The screen where the owner opens the list. */
  from?: string;
}

interface Shortcut extends Opening {
  subcategory?: ActivityCategoryRecord;
  /** Runs after a press on the last shortcut, which leads to all kinds of activities. */
  seeMoreCallBack?: () => void;
}

/** Opens the list of activities for a shortcut of the dashboard. */
export const onPressActivitiesShortcut = ({
  subcategory: chosen,
  activityCategoryName,
  shouldUpdateActivityList = true,
  isGoBack = false,
  from = '',
  seeMoreCallBack,
}: Shortcut) => {
  if (!chosen) return;
  if (chosen === SEE_MORE_ACTIVITIES_CONFIG) return seeMoreCallBack?.();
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
  /** The name of a sub-category, without spaces. The list then shows only this sub-category. */
  activitySubcategoryName?: string;
  /** The index of one of the category's filters. 0 means no filter. */
  filterIndex?: number;
}

const findCategory = ({ activityCategoryName, activitySubcategoryName }: ActivityList) => {
  const { activitiesCategories, activitiesSubCategories } = storedCategories();
  if (activitySubcategoryName && activitiesCategories.length) {
    return activitiesSubCategories.find(
      ({ subcategory }) => subcategory?.replace(/\s/g, '') === activitySubcategoryName,
    );
  }
  // If the category isn't there, return only its name. It is enough to open the list.
  return (
    activitiesCategories.find(({ category }) => category === activityCategoryName) ?? { category: activityCategoryName }
  );
};

const narrowed = (record: ActivityCategoryRecord, filterIndex = 0): ActivityCategoryRecord => {
  const filter = filterIndex > 0 && Array.isArray(record.filters) ? record.filters[filterIndex] : undefined;
  return filter ? { ...record, ...filter, filter_default_text: record.category } : record;
};

/** Opens the list of one kind of activity. It does nothing if the sub-category is unknown. */
export const navigateToCategorizedActivityList = ({ filterIndex, ...list }: ActivityList) => {
  const { myOrders } = ACTIVITY_CATEGORY_CAMELCASE_NAMES;
  const isKnown = storedCategories().activitiesCategories.some(({ category }) => category === myOrders);
  // Orders come from another service than activities. So the list of orders can open even if the service of activities
  // doesn't know them, or couldn't be asked.
  if (list.activityCategoryName === myOrders && !isKnown) return navigate('Orders');
  const category = findCategory(list);
  if (category) onPressActivitiesShortcut({ ...list, subcategory: narrowed(category, filterIndex) });
};
