import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';

/** What all ways of writing a number have in common: 0917…, +63 917…, (917) … */
export const lastTenDigits = (number: string) => number.replace(/\D/g, '').slice(-10);

/** A mobile number as this edition's back end knows it, however it is written. */
export const toSentNumber = (mobileNumber?: string | null) =>
  mobileNumber ? (isNuro() ? envConfig.MOBILE_NUMBER_PREFIX : '0') + lastTenDigits(mobileNumber) : null;
