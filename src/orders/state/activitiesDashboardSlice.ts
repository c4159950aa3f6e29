import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { stateSlice } from '@/core/state/stateSlice';
import { texts } from '@/orders/texts';

interface ActivitiesDashboardState {
  activitiesCategories: readonly ActivityCategoryRecord[];
  activitiesSubcategories: readonly ActivityCategoryRecord[];
  isFetchingActivitiesCategories: boolean;
  selectedActivitySubcategory: ActivityCategoryRecord | null;
  activityListCategory: string | null;
  activityListSubcategory: Readonly<Record<string, unknown>> | null;
  activityListFilter: Readonly<Record<string, unknown>> | string | null;
  activityFilterType: string | null;
  /** The text in the filter field of the list. */
  activityFilterLabel: string | null;
  /** In seconds since the epoch. When it changes, the lists of activities load again. */
  activityListReloadTimeStamp: number;
  /**
   * Goes up each time the lists of activities must load again. Each list compares it with the number at its last load.
   */
  reloadActivities: number;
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
  reloadActivities: 0,
};

export const activitiesDashboardSlice = stateSlice('activitiesDashboard', initialState, (merge) => ({
  updateActivitiesDashboard: merge,
  resetActivitiesDashboard: () => initialState,
  setReloadActivities: (state) => ({ ...state, reloadActivities: state.reloadActivities + 1 }),
}));

export const { updateActivitiesDashboard, resetActivitiesDashboard, setReloadActivities } =
  activitiesDashboardSlice.actions;
