import { useCallback } from 'react';
import type { ActivityRecord } from '@/contract/records/activity';
import { dispatch } from '@/core/store';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';

/** The date before the activities of a day. */
export interface ActivitySection {
  id: string;
  label: string;
  type: 'section-header';
}

/** Each activity comes with the template of its category. */
export type ActivityRow = ActivityRecord | ActivitySection;

interface FirstPage {
  itemsPerPage: number;
  screenName: string;
}

interface NextPage extends FirstPage {
  /** The list holds no more than these. */
  maxLimit?: number;
  /** Names the timing event of the load. */
  componentName?: string;
}

/** What the store has ordered, paid and received, newest first, by pages; of one category, or of all. */
export const useGetActivitiesList = (_: { activityListCategory?: string } = {}) => ({
  activityList: [] as readonly ActivityRow[],
  isListLoading: false,
  getActivitiesInitialList: useCallback(async (_: FirstPage) => {}, []),
  getActivitiesNextPage: useCallback(async (_: NextPage) => {}, []),
  setReloadActivities: useCallback(() => void dispatch(setReloadActivities()), []),
});
