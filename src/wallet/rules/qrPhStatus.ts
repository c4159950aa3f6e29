import { type QRApplicationState, QRApplicationStates } from '@/contract/qrPh';

const isOneOf =
  (...states: readonly QRApplicationState[]) =>
  (state?: string) =>
    states.some((one) => one === state);

const { PROCESSING, NEW, PENDING, FAILED, VALIDATION_FAILED, ACTIVATED, DELIVERED } = QRApplicationStates;

// How far the store's own code has come
export const isInProcessing = isOneOf(PROCESSING, NEW, PENDING);
export const isFailed = isOneOf(FAILED, VALIDATION_FAILED);
export const isActivated = isOneOf(ACTIVATED);
export const isDelivered = isOneOf(DELIVERED);

/** Customers can pay by it: also while its standee is still on the way. */
export const hasCode = (state?: string) => Boolean(state) && state !== PENDING;
