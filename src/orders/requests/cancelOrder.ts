import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import type { ParcelRecord } from '@/contract/records/order';
import { dispatch } from '@/core/state/store';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { recordFault, refusalOf } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { oncePerParcel } from './oncePerParcel';
import { orderChanged } from './orderChanged';
import { CANCEL_ORDER, GET_ORDER } from './orderDocuments';
import type { OrderAnswer, OrderIds } from './useGetOrder';

/** The result of cancelling a parcel. */
export type Cancellation = 'cancelled' | 'refused' | 'unknown';

/** Call it after a parcel is cancelled. It refreshes the data that has changed. */
export const settleCancellation = () => {
  orderChanged();
  dispatch(setReloadActivities());
  return 'cancelled' as const;
};

/**
 * Loads the order to see whether the parcel is cancelled. If it isn't cancelled, the result is `refused` or `unknown`.
 * `isRefused` says whether the service has refused to cancel the parcel.
 */
const readCancellation = async (id: string, orderId: string, isRefused: boolean): Promise<Cancellation> => {
  try {
    const variables: OrderIds = { id: orderId };
    const { response } = await runOperation<OrderAnswer>({ query: GET_ORDER, location: 'GET_ORDER', variables });
    const parcel = response?.parcels?.find((one) => one.id === id);
    if (isOrderParcelCancelled(parcel?.status)) return settleCancellation();
    return parcel && isRefused ? 'refused' : 'unknown';
  } catch (error) {
    recordFault(error);
    return 'unknown';
  }
};

/** Cancels a parcel. If the result is unknown, the owner can send the request again. */
export const cancelOrder = oncePerParcel(async (id, orderId: string, reasonId: string): Promise<Cancellation> => {
  let isRefused = false;
  try {
    const { response } = await runOperation<{ response?: ParcelRecord | null }>({
      query: CANCEL_ORDER,
      location: 'CANCEL_ORDER',
      variables: { id, reasonId },
    });
    if (isOrderParcelCancelled(response?.status)) return settleCancellation();
  } catch (error) {
    recordFault(error);
    isRefused = refusalOf(error) !== undefined;
  }
  // The parcel may be cancelled even if no answer has confirmed it. So load the order to check.
  return readCancellation(id, orderId, isRefused);
});
