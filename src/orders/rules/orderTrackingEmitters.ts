import { storageKeys } from '@/contract/names/storageKeys';
import { ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH } from '@/contract/orders';
import { emitAppEvent } from '@/core/events';

// These events start the hints that show new owners where to find their first order.

/** Starts the hint that explains the activities. */
export const emitOrderTrackAccount = () => emitAppEvent(storageKeys.ORDER_TRACK_ACTIVITIES);

/** Starts the next hint on the screen of an order. */
export const emitOrderTrackAccountOrderDetailsScreen = () => emitAppEvent(ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH);
