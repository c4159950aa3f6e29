import { getCurrentTime } from '@/analytics/timing';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { texts } from '@/orders/texts';
import { Toast } from '@/ui/overlays/Toast';

export const navigateToActivityDashboard = (parameters: RouteParams<'ActivitiesDashboard'> = {}) =>
  navigate('ActivitiesDashboard', { ttiTimeStart: getCurrentTime(), ...parameters });

/** By what an activity is known: any one of these is enough. */
interface ActivityIds {
  activityId?: string | number;
  /** The number that its owner was shown. */
  userReferenceNo?: string;
  /** Of an order: the id of the parcel. */
  merchantOrderId?: string;
  /** Known together with the one before. */
  providerName?: string;
  /** Of an order: its own id. */
  orderUUID?: string;
}

interface OpenedActivity extends ActivityIds {
  category?: string;
  /** How it stands in the list that it is opened from. */
  status?: string;
  /** Leaving the order leads to the list of orders. */
  isFromOrders?: boolean;
  /** `push` keeps what is open, where the same screen may stand further below. */
  navigate?: typeof navigate;
}

/** Opens one activity; orders have a screen of their own. */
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
  /** In the service's words. */
  orderStatus?: string;
  referenceId?: string;
}

interface Rating {
  isAnswered?: boolean;
  isPositive?: boolean;
  order: RatedOrder;
  screenName?: string;
}

/** Asks the owner how an order went, or thanks for the answer. */
export const navigateToRateMyDelivery = ({ isAnswered = false, isPositive = false, order, screenName }: Rating) =>
  navigate('OrderFeedback', { isAnswered, isPositive, order, screenName });
