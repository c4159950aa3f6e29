import { useEffect, useMemo, useRef } from 'react';
import { useSelector } from 'react-redux';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { useIsScreenFocused } from '@/core/screenFocus';
import { groupActivityListByTxnDate } from '@/orders/rules/activities/activityRows';
import { activitiesDashboardSlice } from '@/orders/state/activitiesDashboardSlice';
import { usePages } from '@/services/requests/usePages';
import { type ActivitiesRequest, loadActivities } from './loadActivities';

interface ActivitiesList extends ActivitiesRequest {
  itemsPerPage?: number;
  /** The highest number of activities in the list. */
  maxLimit?: number;
  /** If set, the loading time of each page after the first is reported under this name. */
  nextPageName?: string;
  /**
   * Called when the owner returns to the list's screen. If it returns true, the list loads again, even without a new
   * order or payment.
   */
  isStale?: () => boolean;
}

const { activityListReloadTimeStamp, reloadActivities } = activitiesDashboardSlice.selectors;

/**
 * The store's activities in pages, the newest first. After an order or a payment, the list loads again when its screen
 * is in focus.
 */
export const useGetActivitiesList = ({
  itemsPerPage = 10,
  maxLimit = Number.POSITIVE_INFINITY,
  nextPageName,
  isStale,
  ...request
}: ActivitiesList = {}) => {
  const pages = usePages(async (page: number = 1) => {
    const startTime = getCurrentTime();
    const items = await loadActivities(request, { page, limit: itemsPerPage });
    if (page > 1 && nextPageName) {
      callTTIEvent({ startTime, componentName: nextPageName, current_screen_name: screenHistory().currentScreen });
    }
    const isLast = items.length < itemsPerPage || page * itemsPerPage >= maxLimit;
    return { items, next: isLast ? undefined : page + 1 };
  }, JSON.stringify(request));

  const isFocused = useIsScreenFocused();
  const changes = `${useSelector(activityListReloadTimeStamp)} ${useSelector(reloadActivities)}`;
  const shown = useRef({ hasOpened: false, changes });
  useEffect(() => {
    if (!isFocused) return;
    const { hasOpened, changes: known } = shown.current;
    shown.current = { hasOpened: true, changes };
    if (known === changes && !(hasOpened && isStale?.())) return;
    pages.reload().then((isNew) => {
      // If the new list couldn't be loaded, the next visit to the screen tries again.
      if (!isNew) shown.current.changes = '';
    });
  }, [isFocused, changes]);

  const activityList = useMemo(() => groupActivityListByTxnDate(pages.items), [pages.items]);
  return { ...pages, activityList };
};
