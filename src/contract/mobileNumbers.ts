// Masks for mobile numbers. Each 9 stands for one digit.
export const MASKED_MOBILE_NUMBER_FORMAT = '999 999 9999';
export const MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT = '9999 999 9999';
export const UNMASKED_MOBILE_NUMBER_FORMAT = '99999999999999';

/** Minutes for which a one-time code is valid. */
export const OTP_MINUTES = 5;
