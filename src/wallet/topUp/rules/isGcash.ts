import { TOPUP_OPTIONS } from '@/contract/topUps';

/** True for the name "GCash" alone. It is false if a mobile number follows the name. */
export const isGcash = (paymentMethod?: string) => paymentMethod === TOPUP_OPTIONS.GCASH;
