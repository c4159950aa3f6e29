import { TOPUP_OPTIONS } from '@/contract/topUps';

/** Of a method that is followed by a mobile number it doesn't hold. */
export const isGcash = (paymentMethod?: string) => paymentMethod === TOPUP_OPTIONS.GCASH;
