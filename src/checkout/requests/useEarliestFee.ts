import { isDeliveryPriorityFeeEnabled, processGetDeliveryDatesResponse } from '@/checkout/rules/dates/deliveryDates';
import { AVAILABLE } from '@/contract/orders';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { useOwnerReturn } from '@/core/screenFocus';
import { useLoaded } from '@/services/requests/useLoaded';
import { GET_DELIVERY_DATE } from './deliveryDateDocuments';

/**
 * What the earliest day of a supplier costs beside the delivery, 0 while that isn't known. If that day may have a fee,
 * the supplier's days are asked for, because only they tell whether another order comes then already.
 */
export const useEarliestFee = ({ id, earliest_delivery_day: date = '' }: Partial<MerchantRecord>) => {
  const mayCost = isDeliveryPriorityFeeEnabled(processGetDeliveryDatesResponse([{ date, status: AVAILABLE }]));
  const { data, reload } = useLoaded<{ response?: readonly DeliveryDate[] | null }>(
    { query: GET_DELIVERY_DATE, location: 'GET_DELIVERY_DATE' },
    mayCost && { merchant_id: id },
  );
  useOwnerReturn(reload);
  const dates = processGetDeliveryDatesResponse(data?.response);
  return dates.find(({ isPriorityDate }) => isPriorityDate)?.priorityFee ?? 0;
};
