import { isOrderParcelCancelled } from '@/checkout/rules/parcelTests';
import type { ParcelRecord } from '@/contract/records/order';
import { dispatch } from '@/core/store';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { recordFault } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { orderChanged } from './orderChanged';
import { CANCEL_ORDER, GET_ORDER } from './orderDocuments';
import type { OrderAnswer, OrderIds } from './useGetOrder';

/** What has become of a parcel that was to be cancelled. */
export type Cancellation = 'cancelled' | 'refused' | 'unknown';

const settle = () => {
  orderChanged();
  dispatch(setReloadActivities());
  return 'cancelled' as const;
};

/** Reads it off the order. */
export const readCancellation = async (id: string): Promise<Cancellation> => {
  try {
    const variables: OrderIds = { reference_id: id };
    const { response } = await runOperation<OrderAnswer>({ query: GET_ORDER, location: 'GET_ORDER', variables });
    const parcel = response?.parcels?.find((one) => one.id === id);
    if (isOrderParcelCancelled(parcel?.status)) return settle();
    return parcel ? 'refused' : 'unknown';
  } catch (error) {
    recordFault(error);
    return 'unknown';
  }
};

const cancel = async (variables: { id: string; reasonId: string }) => {
  try {
    const { response } = await runOperation<{ response?: ParcelRecord | null }>({
      query: CANCEL_ORDER,
      location: 'CANCEL_ORDER',
      variables,
    });
    if (isOrderParcelCancelled(response?.status)) return settle();
  } catch (error) {
    recordFault(error);
  }
  // The answer may have been lost after the work was done.
  return readCancellation(variables.id);
};

const underWay = new Map<string, Promise<Cancellation>>();

/** Cancels a parcel. Whoever asks for the same again meanwhile, on another screen too, shares its outcome. */
export const cancelOrder = (id: string, reasonId: string) => {
  const outcome = underWay.get(id) ?? cancel({ id, reasonId }).finally(() => underWay.delete(id));
  underWay.set(id, outcome);
  return outcome;
};
