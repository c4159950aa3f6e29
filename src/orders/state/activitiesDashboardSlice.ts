import { stateSlice } from '@/core/stateSlice';
import { texts } from '@/orders/texts';

/** A category or sub-category of the activity feed, as the server sends it with the app's two marks. */
export interface ActivityCategoryRecord {
  id?: string;
  category: string;
  subcategory?: string;
  label?: string;
  icon?: string;
  localFaIcon?: string;
  rank?: number;
  filter_default_text?: string;
  filters?: readonly unknown[] | string;
  search_str?: string;
  filter_type?: string;
  isActivtiesCategory?: boolean;
}

interface ActivitiesDashboardState {
  activitiesCategories: readonly ActivityCategoryRecord[];
  activitiesSubcategories: readonly ActivityCategoryRecord[];
  isFetchingActivitiesCategories: boolean;
  selectedActivitySubcategory: ActivityCategoryRecord | null;
  activityListCategory: string | null;
  activityListSubcategory: Readonly<Record<string, unknown>> | null;
  activityListFilter: Readonly<Record<string, unknown>> | string | null;
  activityFilterType: string | null;
  /** What the filter field of the list reads. */
  activityFilterLabel: string;
  /** Seconds since the epoch; a change makes the dashboard's list load again. */
  activityListReloadTimeStamp: number;
  /** A change makes every list of activities load again. */
  reloadActivities: boolean;
}

const initialState: ActivitiesDashboardState = {
  activitiesCategories: [],
  activitiesSubcategories: [],
  isFetchingActivitiesCategories: false,
  selectedActivitySubcategory: null,
  activityListCategory: null,
  activityListSubcategory: {},
  activityListFilter: {},
  activityFilterType: null,
  activityFilterLabel: texts.ALL_ACTIVITIES,
  activityListReloadTimeStamp: Date.now() / 1000,
  reloadActivities: false,
};

export const activitiesDashboardSlice = stateSlice('activitiesDashboard', initialState, (merge) => ({
  updateActivitiesDashboard: merge,
  resetActivitiesDashboard: () => initialState,
  setReloadActivities: (state) => ({ ...state, reloadActivities: !state.reloadActivities }),
}));

export const { updateActivitiesDashboard, resetActivitiesDashboard, setReloadActivities } =
  activitiesDashboardSlice.actions;
