import { MY_ORDER_TABS } from '@/checkout/rules/payment/orderPaymentConstants';
import { ORDER_STATUSES } from '@/contract/orders';
import type { OrderRecord, ParcelRecord } from '@/contract/records/order';
import { isComing, mainParcel } from './shownParcel';

const [, pending, delivered] = MY_ORDER_TABS;

/** The orders in a tab. An order is among the coming ones as long as one of its parcels comes. */
export const ordersOfTab = (orders: readonly OrderRecord[], tab: string) => {
  const keep = (test: (parcel: ParcelRecord) => boolean) =>
    orders.filter(({ parcels }) => test(mainParcel(parcels) ?? {}));
  if (tab === delivered) return keep(({ status }) => status === ORDER_STATUSES.DELIVERED);
  return tab === pending ? keep(isComing) : orders;
};
