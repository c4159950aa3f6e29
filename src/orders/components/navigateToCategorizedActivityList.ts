import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { storedCategories } from '@/orders/requests/activities/categories';
import { SEE_MORE_ACTIVITIES_CONFIG } from '@/orders/rules/activities/shortcuts';
import { updateActivitiesDashboard } from '@/orders/state/activitiesDashboardSlice';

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
  /** What the last of the shortcuts does. */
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
  /** Goes before the category. Blanks in the known names don't count. */
  activitySubcategoryName?: string;
  /** One of the category's filters; 0 is none. */
  filterIndex?: number;
}

const findCategory = ({ activityCategoryName, activitySubcategoryName }: ActivityList) => {
  const { activitiesCategories, activitiesSubCategories } = storedCategories();
  // Without the names of its kinds, the phone still knows the category itself.
  if (!activitiesCategories.length) return { category: activityCategoryName };
  return activitySubcategoryName
    ? activitiesSubCategories.find(({ subcategory }) => subcategory?.replace(/\s/g, '') === activitySubcategoryName)
    : activitiesCategories.find(({ category }) => category === activityCategoryName);
};

const narrowed = (record: ActivityCategoryRecord, filterIndex = 0): ActivityCategoryRecord => {
  const filter = filterIndex > 0 && Array.isArray(record.filters) ? record.filters[filterIndex] : undefined;
  return filter ? { ...record, ...filter, filter_default_text: record.category } : record;
};

/** Opens the list of one kind of activities; for a kind that nobody knows it does nothing. */
export const navigateToCategorizedActivityList = ({ filterIndex, ...list }: ActivityList) => {
  const isOfOrders = list.activityCategoryName === ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders;
  // The service that knows the kinds knows the activities, too: orders can be had from another one.
  if (isOfOrders && !storedCategories().activitiesCategories.length) return navigate('Orders');
  const category = findCategory(list);
  if (category) onPressActivitiesShortcut({ ...list, subcategory: narrowed(category, filterIndex) });
};
