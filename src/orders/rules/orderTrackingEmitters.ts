import { storageKeys } from '@/contract/names/storageKeys';
import { ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH } from '@/contract/orders';
import { emitAppEvent } from '@/core/events';

/** Starts the hint that shows new owners where to find their first order. */
export const emitOrderTrackAccount = () => emitAppEvent(storageKeys.ORDER_TRACK_ACTIVITIES);

/** Starts the next step of the tour that explains an order's screen. */
export const emitOrderTrackAccountOrderDetailsScreen = () => emitAppEvent(ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH);
