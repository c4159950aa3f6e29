import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';

/** What all ways of writing a number have in common: 0917…, +63 917…, (917) … */
export const lastTenDigits = (number: string) => number.replace(/\D/g, '').slice(-10);

const prefix = isNuro() ? /^0(?=[6-9])/ : /^(?:0|63)(?=9)/;

/** What belongs in a field that shows the country code itself, while a number is typed in its longer form. */
export const withoutPrefix = (typed: string) => typed.replace(/\D/g, '').replace(prefix, '');

/** A mobile number as this edition's back end knows it, however it is written. */
export const toSentNumber = (mobileNumber?: string | null) =>
  mobileNumber ? (isNuro() ? envConfig.MOBILE_NUMBER_PREFIX : '0') + lastTenDigits(mobileNumber) : null;
