import { MY_ORDER_TABS } from '@/checkout/rules/payment/orderPaymentConstants';
import { IS_NOT_PENDING_STATUSES, ORDER_STATUSES } from '@/contract/orders';
import type { OrderRecord } from '@/contract/records/order';

const [, pending, delivered] = MY_ORDER_TABS;

/** The orders in a tab. The status of an order's first parcel decides in which tab the order is. */
export const ordersOfTab = (orders: readonly OrderRecord[], tab: string) => {
  const keep = (test: (status: string) => boolean) => orders.filter(({ parcels }) => test(parcels?.[0]?.status ?? ''));
  if (tab === delivered) return keep((status) => status === ORDER_STATUSES.DELIVERED);
  if (tab === pending) return keep((status) => !IS_NOT_PENDING_STATUSES.includes(status));
  return orders;
};
