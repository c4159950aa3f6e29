import { nameTable } from './names/nameTable';

/** States of a store's application for its own payment code. A store that hasn't applied has no state. */
export const QRApplicationStates = nameTable([
  'NEW',
  'PROCESSING',
  'PENDING',
  'ON_THE_WAY',
  'DELIVERED',
  'REDELIVERY',
  'ACTIVATED',
  'FAILED',
  'VALIDATION_FAILED',
  'CANCELLED',
]);
export type QRApplicationState = keyof typeof QRApplicationStates;

/** Messages that come with the service's answers. */
export const QRApplicationMessages = nameTable([
  'INVALID_APPLICATION',
  'IN_PROGRESS',
  'FAILED_TO_UPDATE',
  'INVALID_QR',
]);
