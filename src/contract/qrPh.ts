import { nameTable } from './names/nameTable';

/** How far a store has come with its own code for payments. Without an application there is no state. */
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

/** What the service says beside its answers. */
export const QRApplicationMessages = nameTable([
  'INVALID_APPLICATION',
  'IN_PROGRESS',
  'FAILED_TO_UPDATE',
  'INVALID_QR',
]);
