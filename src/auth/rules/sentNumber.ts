import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';

/** A mobile number as this edition's back end knows it. */
export const toSentNumber = (mobileNumber?: string | null) =>
  mobileNumber && isNuro() ? envConfig.MOBILE_NUMBER_PREFIX + mobileNumber.slice(-10) : (mobileNumber ?? null);
