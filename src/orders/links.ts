import { click_button } from '@/analytics/events/popups';
import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';
import { isEmpty } from '@/core/values/isEmpty';
import { navigateToCategorizedActivityList } from './components/navigateToCategorizedActivityList';

const { myOrders, myDUridu } = ACTIVITY_CATEGORY_CAMELCASE_NAMES;

/** A link contains an activity's id, or the reference that the owner sees. Only the id is a whole number. */
const isActivityId = (id: string) => Number.isInteger(Number(id)) && Number(id) !== 0;

export const links = {
  navigateToActivities: () => navigate('ActivitiesDashboard'),
  navigateToAccountOrder: ({ id, query }: Link) => {
    if (!id) {
      return navigateToCategorizedActivityList({ activityCategoryName: myOrders, activitySubcategoryName: query });
    }
    click_button({ parameters: { 'Button name': ButtonNames.RateMyOrder } });
    setStartTimeAndNavigate({
      screenName: 'AccountOrderDetails',
      params: { fmcgOrderId: id, from: Math.floor(getCurrentTime()), fromDeepLink: true },
      ttiStartKey: storageKeys.TTI_START_INVOICE_ACTIVITY,
    });
  },
  navigateToDUriduHistory: ({ id = '', query }: Link) => {
    setTTIStartTime({ key: storageKeys.TTI_START_TXN_HISTORY_ACTIVITY });
    if (isEmpty(id)) {
      return navigateToCategorizedActivityList({
        activityCategoryName: myDUridu,
        activitySubcategoryName: query,
        isGoBack: true,
      });
    }
    const activity = isActivityId(id) ? { activityId: id } : { userReferenceNo: id };
    navigate('ActivityDetails', { ttiTimeStart: getCurrentTime(), ...activity });
  },
};
