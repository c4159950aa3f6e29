import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';

/** The digits that are the same in every format of a number, such as 0917…, +63 917… and (917) … */
export const lastTenDigits = (number: string) => number.replace(/\D/g, '').slice(-10);

/** Changes a mobile number of any format into the format of this edition's back end. */
export const toSentNumber = (mobileNumber?: string | null) =>
  mobileNumber ? (isNuro() ? envConfig.MOBILE_NUMBER_PREFIX : '0') + lastTenDigits(mobileNumber) : null;
