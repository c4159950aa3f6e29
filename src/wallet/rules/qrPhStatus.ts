import { type QRApplicationState, QRApplicationStates } from '@/contract/qrPh';

const isOneOf =
  (...states: readonly QRApplicationState[]) =>
  (state?: string) =>
    states.some((one) => one === state);

const { PROCESSING, NEW, PENDING, FAILED, VALIDATION_FAILED, ACTIVATED, DELIVERED } = QRApplicationStates;

// Functions that check the state of the store's application for its own QR code
export const isInProcessing = isOneOf(PROCESSING, NEW, PENDING);
export const isFailed = isOneOf(FAILED, VALIDATION_FAILED);
export const isActivated = isOneOf(ACTIVATED);
export const isDelivered = isOneOf(DELIVERED);

/** True if customers can pay by the store's QR code. The printed code may arrive later. */
export const hasCode = (state?: string) => Boolean(state) && state !== PENDING;
