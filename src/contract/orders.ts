/** The states of a parcel. The order service sends all of them except `EXCLUSIVE_LOCAL_PENDING`. */
export const ORDER_STATUSES = {
  PAYMENT_PENDING: 'PAYMENT_PENDING',
  PENDING: 'PENDING',
  IN_ZENTARO_FMCG_SYSTEM: 'IN_ZENTARO_FMCG_SYSTEM',
  APPROVED: 'APPROVED',
  PROCESSING: 'PROCESSING',
  PICKING_STARTED: 'PICKING_STARTED',
  SECOND_SCAN_STARTED: 'SECOND_SCAN_STARTED',
  PARTIAL_PACKED: 'PARTIAL_PACKED',
  AWAITING_BOX_COUNT: 'AWAITING_BOX_COUNT',
  READY_TO_PACK: 'READY_TO_PACK',
  PACKED: 'PACKED',
  PROCESSED: 'PROCESSED',
  DISPATCHED: 'DISPATCHED',
  REDELIVER: 'REDELIVER',
  READY_TO_REDISPATCH: 'READY_TO_REDISPATCH',
  DELIVERED: 'DELIVERED',
  CANCELLED: 'CANCELLED',
  CANCEL_CONFIRMED: 'CANCEL_CONFIRMED',
  REJECTED: 'REJECTED',
  /** The parcel is pending, and the supplier hasn't given it a number yet. */
  EXCLUSIVE_LOCAL_PENDING: 'EXCLUSIVE_LOCAL_PENDING',
} as const;
export type OrderStatusKey = keyof typeof ORDER_STATUSES;

/** Final states: nothing more happens to the parcel. */
export const IS_NOT_PENDING_STATUSES: readonly string[] = [
  ORDER_STATUSES.DELIVERED,
  ORDER_STATUSES.CANCELLED,
  ORDER_STATUSES.CANCEL_CONFIRMED,
  ORDER_STATUSES.REJECTED,
];

export const OrderStatus = { Delivered: ORDER_STATUSES.DELIVERED } as const;

/** Status of a delivery date that can be chosen. */
export const AVAILABLE = 'AVAILABLE';

/** Events after which the app asks the owner for feedback on an order. */
export const FEEDBACK_TYPES = { ORDER_PLACED: 'ORDER_PLACED', ORDER_DELIVERED: 'ORDER_DELIVERED' } as const;

/** The app sends this event when the owner closes a hint on the screen of an order, so that the next hint appears. */
export const ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH = 'ONBOARD_ACCOUNT_ORDER_DETAILS_REFRESH';
