import { IS_NOT_PENDING_STATUSES, ORDER_STATUSES } from '@/contract/orders';
import type { ParcelRecord } from '@/contract/records/order';
import { parcelStatus } from './orderStatusDisplay';

/** The ids of the parcel that the order's screen should show. */
export interface ParcelIds {
  /** The parcel's `id`. */
  merchantOrderId?: string;
  /** The supplier's number for the parcel. */
  fmcgOrderId?: string;
}

/** True if the parcel still has to be delivered. A parcel in an unknown state counts, too. */
export const isComing = ({ status = '' }: ParcelRecord) => !IS_NOT_PENDING_STATUSES.includes(status);

const rankOf = (parcel: ParcelRecord) => {
  if (isComing(parcel)) return parcelStatus(parcel).sort ?? 1;
  return parcel.status === ORDER_STATUSES.DELIVERED ? 0 : -1;
};

/**
 * The parcel that stands for the whole order: of those that still come, the one that has come furthest. If none comes, a
 * delivered parcel goes before a cancelled one.
 */
export const mainParcel = (parcels: readonly ParcelRecord[] = []): ParcelRecord | undefined =>
  [...parcels].sort((one, other) => rankOf(other) - rankOf(one))[0];

/** The parcel with one of these ids. If there is none, this gives the order's main parcel. */
export const shownParcel = (parcels: readonly ParcelRecord[] = [], { merchantOrderId, fmcgOrderId }: ParcelIds) =>
  parcels.find(({ id }) => id && id === merchantOrderId) ??
  parcels.find(({ id, reference_id }) => fmcgOrderId && [reference_id, id].includes(fmcgOrderId)) ??
  mainParcel(parcels);
