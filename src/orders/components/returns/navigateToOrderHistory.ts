import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import type { Navigation } from '@/core/navigation';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';

export const navigateToOrderHistory = () =>
  navigateToCategorizedActivityList({ activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders });

/**
 * Opens the list of orders after a return. It first closes the last screen of the return, so that the back button
 * doesn't open that screen again.
 */
export const leaveForOrderHistory = (navigation: Navigation) => {
  if (navigation.canGoBack()) navigation.goBack();
  navigateToOrderHistory();
};
