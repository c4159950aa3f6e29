import { TOPUP_OPTIONS } from '@/contract/topUps';

/** True for a top-up by GCash, as long as no mobile number follows the name. */
export const isGcash = (paymentMethod?: string) => paymentMethod === TOPUP_OPTIONS.GCASH;
