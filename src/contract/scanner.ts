import { nameTable } from './names/nameTable';

/** The purposes for which the owner scans a code. */
export const QRTypes = nameTable([
  'SCAN_TO_PAY',
  /** Payment to a supplier who isn't in the app's catalog. */
  'LEDRA_OUTBOUND',
  'PERSONNEL_VERIFICATION',
  'LEDRA_BILL',
  /** The owner scans a rider's code, and then gives the rider cash for a top-up. */
  'SHIPPER_TOPUP',
  'QRPH_VALIDATION',
  'SUKI_PROMO',
]);
export type QRType = keyof typeof QRTypes;

/** A static code contains only the supplier. A dynamic code also contains the amount. */
export const OutboundQrTypes = nameTable(['STATIC', 'DYNAMIC', 'INVALID']);

/** The service's reasons for refusing a customer's promo code. Any other reason means that the code was used before. */
export const PROMO_CODE_REFUSALS = nameTable(['INVALID_CODE', 'PROMO_EXPIRED', 'STORE_LIMIT_REACHED']);
