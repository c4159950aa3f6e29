import { ORDER_STATUSES } from '@/contract/orders';

interface Parcel {
  status?: string;
}

const { PAYMENT_PENDING, CANCELLED, CANCEL_CONFIRMED, REJECTED } = ORDER_STATUSES;
const cancelledStatuses: readonly (string | undefined)[] = [CANCELLED, CANCEL_CONFIRMED, REJECTED];

export const isOrderParcelCancelled = (status?: string) => cancelledStatuses.includes(status);

export const areSomeParcelsCancelled = (parcels: readonly Parcel[]) =>
  parcels.some(({ status }) => isOrderParcelCancelled(status));

/** True if the bank hasn't yet accepted or refused a card payment. */
export const areSomeParcelsPaymentPending = (parcels: readonly Parcel[]) =>
  parcels.some(({ status }) => status === PAYMENT_PENDING);
