import { setTTIStartTimes } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import type { OrderRecord } from '@/contract/records/order';
import { useOwnerReturn } from '@/core/screenFocus';
import { runOperation } from '@/services/requests/runOperation';
import { usePages } from '@/services/requests/usePages';
import { GET_ORDERS } from './orderDocuments';

interface OrdersPage {
  response?: { collection?: readonly OrderRecord[] | null; cursor?: string | null } | null;
}

const { TTI_START_ACCOUNT_ORDERS_ACTIVITY: screenStart, TTI_START_ACCOUNT_ORDERS_ACTIVITY_API: requestStart } =
  storageKeys;

const loadPage = async (after = '') => {
  setTTIStartTimes({ startTimeKeys: [requestStart] });
  try {
    const { response } = await runOperation<OrdersPage>({
      query: GET_ORDERS,
      location: 'GET_ORDERS',
      variables: { first: 20, after },
    });
    const { collection, cursor } = response ?? {};
    // Some services name a next page even if there are no more orders.
    return { items: collection ?? [], next: collection?.length ? cursor : undefined };
  } catch (error) {
    // Start both timers again, because the next try is measured separately.
    setTTIStartTimes({ startTimeKeys: [screenStart, requestStart] });
    throw error;
  }
};

/** The store's orders, the newest first. The list loads again each time the owner returns to the screen. */
export const useGetOrdersQuery = () => {
  const orders = usePages(loadPage);
  useOwnerReturn(orders.reload);
  return orders;
};
