import { TOPUP_OPTIONS } from '@/contract/topUps';

/** True only for the exact name "GCash", without a mobile number after it. */
export const isGcash = (paymentMethod?: string) => paymentMethod === TOPUP_OPTIONS.GCASH;
