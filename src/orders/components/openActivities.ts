import { getCurrentTime } from '@/analytics/timing';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { texts } from '@/orders/texts';
import { Toast } from '@/ui/overlays/Toast';

export const navigateToActivityDashboard = (parameters: RouteParams<'ActivitiesDashboard'> = {}) =>
  navigate('ActivitiesDashboard', { ttiTimeStart: getCurrentTime(), ...parameters });

interface ActivityIds {
  activityId?: string | number;
  /** The reference number that the owner sees. */
  userReferenceNo?: string;
  /** For an order, this is the id of the parcel. */
  merchantOrderId?: string;
  /** The provider's name. The service needs it to find an activity by its `merchantOrderId`. */
  providerName?: string;
  /** For an order, this is the id of the whole order. */
  orderUUID?: string;
}

interface OpenedActivity extends ActivityIds {
  category?: string;
  /** The activity's status as the list shows it. If this status is out of date, the list loads again. */
  status?: string;
  /** True if the back button of the order should open the list of orders. */
  isFromOrders?: boolean;
  /** Pass `push` to open a new screen, even if the same screen is already open. */
  navigate?: typeof navigate;
}

/** Opens one activity. Orders have a screen of their own. */
export const navigateToActivityDetails = ({
  category,
  isFromOrders = true,
  orderUUID,
  navigate: open = navigate,
  ...ids
}: OpenedActivity) => {
  if (category !== ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders) {
    return open('ActivityDetails', { ttiTimeStart: getCurrentTime(), ...ids });
  }
  const { userReferenceNo, merchantOrderId } = ids;
  if (!userReferenceNo && !orderUUID && !merchantOrderId) return Toast({ message: texts.INVALID_ORDER_ID });
  open('AccountOrderDetails', {
    orderDetails: false,
    fmcgOrderId: userReferenceNo,
    orderUuid: orderUUID,
    fromDeepLink: false,
    isFromOrders,
    merchantOrderId,
  });
};

interface RatedOrder {
  orderId?: string;
  /** The order's status as the service sends it. */
  orderStatus?: string;
  referenceId?: string;
}

interface Rating {
  isAnswered?: boolean;
  isPositive?: boolean;
  order: RatedOrder;
  screenName?: string;
}

/** Asks the owner to rate an order. If they have already done so, it thanks them. */
export const navigateToRateMyDelivery = ({ isAnswered = false, isPositive = false, order, screenName }: Rating) =>
  navigate('OrderFeedback', { isAnswered, isPositive, order, screenName });
