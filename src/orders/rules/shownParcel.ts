import type { ParcelRecord } from '@/contract/records/order';

/** The ids of the parcel that the order's screen should show. */
export interface ParcelIds {
  /** The parcel's `id`. */
  merchantOrderId?: string;
  /** The supplier's number for the parcel. */
  fmcgOrderId?: string;
}

/** The parcel with one of these ids. If there is none, this gives the first parcel. */
export const shownParcel = (parcels: readonly ParcelRecord[] = [], { merchantOrderId, fmcgOrderId }: ParcelIds) =>
  parcels.find(({ id }) => id && id === merchantOrderId) ??
  parcels.find(({ id, reference_id }) => fmcgOrderId && [reference_id, id].includes(fmcgOrderId)) ??
  parcels[0];
