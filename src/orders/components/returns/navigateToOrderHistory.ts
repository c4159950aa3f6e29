import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import type { Navigation } from '@/core/navigation';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';

export const navigateToOrderHistory = () =>
  navigateToCategorizedActivityList({ activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders });

/** From a screen that ends a return, which must not lie below the orders. */
export const leaveForOrderHistory = (navigation: Navigation) => {
  if (navigation.canGoBack()) navigation.goBack();
  navigateToOrderHistory();
};
