import type { ParcelRecord } from '@/contract/records/order';

/** By what the opener of an order's screen names a parcel. */
export interface ParcelIds {
  /** Its `id`. */
  merchantOrderId?: string;
  /** The supplier's number for it. */
  fmcgOrderId?: string;
}

/** The parcel that was asked for, else the first one. */
export const shownParcel = (parcels: readonly ParcelRecord[] = [], { merchantOrderId, fmcgOrderId }: ParcelIds) =>
  parcels.find(({ id }) => id && id === merchantOrderId) ??
  parcels.find(({ id, reference_id }) => fmcgOrderId && [reference_id, id].includes(fmcgOrderId)) ??
  parcels[0];
