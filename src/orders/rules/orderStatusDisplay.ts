import { ORDER_STATUSES, type OrderStatusKey } from '@/contract/orders';
import type { OrderStatusDisplay, ParcelRecord } from '@/contract/records/order';
import { statusTexts } from '@/orders/statusTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

type Tone = 'accent' | 'negative' | 'positive' | 'warning';

/**
 * Describes how the app shows a state of an order. `sort` is the number of its step, and `tone` sets its colours.
 * `look` adds fields, or replaces the ones that are set here.
 */
const shown = (
  state: keyof typeof statusTexts,
  sort: number,
  icon: string,
  tone: Tone,
  look: Partial<OrderStatusDisplay>,
): OrderStatusDisplay => ({
  name: statusTexts[state],
  sort,
  icon,
  orderStatusIcon: icon,
  iconBGColor: `${tone}Base`,
  nameColor: `${tone}Text`,
  ...look,
});

const { PENDING, PROCESSING, PACKING, TRACKING, FAILED, DELIVERED: DONE } = illustrationNames;

const paymentPending = shown('PAYMENT_PENDING', 1, 'hourglass', 'warning', { largeImage: PENDING });
const localPending = shown('EXCLUSIVE_LOCAL_PENDING', 1, 'hourglass', 'warning', { largeImage: PENDING });
const placed = shown('APPROVED', 2, 'check', 'warning', { largeImage: PROCESSING, orderStatusIcon: 'list-check' });
const processing = shown('READY_TO_PACK', 3, 'arrows-rotate', 'warning', { largeImage: PROCESSING });
const packed = shown('PACKED', 4, 'box', 'accent', { largeImage: PACKING, orderStatusIconBG: 'warningBase' });
const forRedelivery = shown('READY_TO_REDISPATCH', 5, 'truck-fast', 'warning', { largeImage: TRACKING });
const onItsWay = shown('DISPATCHED', 5, 'truck', 'accent', { largeImage: TRACKING });
const cancelled = shown('CANCELLED', 6, 'xmark', 'negative', { largeImage: FAILED });
const delivered = shown('DELIVERED', 6, 'box-check', 'positive', {
  largeImage: DONE,
  nameColor: 'positiveBase',
  orderStatusIcon: 'check',
  mainDetailsIcon: 'box-check',
});

/** How the app shows each status of the service. To check whether two statuses look the same, compare their `name`. */
export const orderStatusDisplay: Readonly<Record<OrderStatusKey, OrderStatusDisplay>> = {
  PAYMENT_PENDING: paymentPending,
  EXCLUSIVE_LOCAL_PENDING: localPending,
  APPROVED: placed,
  PENDING: placed,
  IN_ZENTARO_FMCG_SYSTEM: placed,
  READY_TO_PACK: processing,
  AWAITING_BOX_COUNT: processing,
  PARTIAL_PACKED: processing,
  PICKING_STARTED: processing,
  SECOND_SCAN_STARTED: processing,
  PROCESSING: processing,
  PACKED: packed,
  PROCESSED: packed,
  READY_TO_REDISPATCH: forRedelivery,
  REDELIVER: forRedelivery,
  DISPATCHED: onItsWay,
  DELIVERED: delivered,
  CANCELLED: cancelled,
  CANCEL_CONFIRMED: cancelled,
  REJECTED: cancelled,
};

/**
 * The state of a parcel, for cards and for the order's own screen. A new parcel without a number hasn't reached the
 * supplier yet.
 */
export const parcelStatus = ({ status = '', reference_id }: ParcelRecord): OrderStatusDisplay => {
  if (status === ORDER_STATUSES.PENDING && !reference_id) return localPending;
  return (orderStatusDisplay as Readonly<Record<string, OrderStatusDisplay>>)[status] ?? processing;
};

/** True if an order is placed and nobody is packing it yet. */
export const isOrderCancellable = (displayName?: string) => displayName === placed.name;
