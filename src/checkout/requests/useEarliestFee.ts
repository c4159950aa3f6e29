import { processGetDeliveryDatesResponse } from '@/checkout/rules/dates/deliveryDates';
import { AVAILABLE } from '@/contract/orders';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { useOwnerReturn } from '@/core/screenFocus';
import { useLoaded } from '@/services/requests/useLoaded';
import { GET_DELIVERY_DATE, recentDates } from './deliveryDateDocuments';

/**
 * The extra fee for a supplier's earliest delivery date, or 0 if another order already comes on that date. Until the
 * dates are loaded, it is the expected fee, so that the line with the date keeps its height.
 */
export const useEarliestFee = (supplier: Partial<MerchantRecord>) => {
  const { id, earliest_delivery_day: date = '', with_existing_order } = supplier;
  const expected = processGetDeliveryDatesResponse([{ date, status: AVAILABLE, with_existing_order }]);
  const { data, reload } = useLoaded<{ response?: readonly DeliveryDate[] | null }>(
    { query: GET_DELIVERY_DATE, location: 'GET_DELIVERY_DATE', ...recentDates },
    expected.some(({ isPriorityDate }) => isPriorityDate) && { merchant_id: id },
  );
  useOwnerReturn(reload);
  const dates = data?.response ? processGetDeliveryDatesResponse(data.response) : expected;
  return dates.find(({ isPriorityDate }) => isPriorityDate)?.priorityFee ?? 0;
};
