import { nameTable } from './names/nameTable';

/** What a code is scanned for. */
export const QRTypes = nameTable([
  'SCAN_TO_PAY',
  /** Another supplier, paid with store credit. */
  'LEDRA_OUTBOUND',
  'PERSONNEL_VERIFICATION',
  'LEDRA_BILL',
  /** Cash for the wallet, handed to a rider. */
  'SHIPPER_TOPUP',
  'QRPH_VALIDATION',
  'SUKI_PROMO',
]);
export type QRType = keyof typeof QRTypes;

/** A supplier's code names the supplier alone, fixes the amount as well, or isn't known. */
export const OutboundQrTypes = nameTable(['STATIC', 'DYNAMIC', 'INVALID']);

/** With these words the club's service refuses a promo code; any others mean that it was used before. */
export const PROMO_CODE_REFUSALS = nameTable(['INVALID_CODE', 'PROMO_EXPIRED', 'STORE_LIMIT_REACHED']);
