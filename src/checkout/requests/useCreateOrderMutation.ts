import { useRef } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import type { NewOrder, PlacedOrder } from '@/contract/records/order';
import { screenNames } from '@/contract/screenNames';
import { CREATE_ORDER } from '@/orders/requests/orderDocuments';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';

interface OrderRequest {
  gqlConfig: NewOrder;
  /** When the owner confirmed, in seconds. */
  startTime1?: number;
}

/** Places an order. Whoever learns that it is placed ends it by `finishOrder`. */
export const useCreateOrderMutation = (
  onCompleted: (order: PlacedOrder, startTime?: number) => unknown,
  onFailed: (failure: RequestFailure) => unknown,
) => {
  const startTime = useRef<number>(undefined);
  const { queryData, loading } = useZTMutation<{ response?: PlacedOrder | null }, NewOrder>({
    query: CREATE_ORDER,
    location: 'CREATE_ORDER',
    movesMoney: true,
    onCompleted: ({ response }) => {
      if (!response) return;
      callTTIEvent({
        current_screen_name: screenNames.OrderCompleteActivity,
        previousScreenName: screenNames.ConfirmPaymentActivity,
        componentName: ttiComponentNames.ORDER_COMPLETE_ACTIVITY.orderPlacedAPI,
        startTime: startTime.current,
      });
      onCompleted(response, startTime.current);
    },
    onError: onFailed,
  });
  const createNewOrder = async ({ gqlConfig, startTime1 }: OrderRequest) => {
    if (!loading) startTime.current = startTime1;
    await queryData({ variables: gqlConfig });
  };
  return { createNewOrder, loading };
};
