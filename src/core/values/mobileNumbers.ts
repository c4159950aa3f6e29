import { MASKED_MOBILE_NUMBER_FORMAT, UNMASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import type { Numeric } from '@/contract/records/values';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { formatStringWithPattern } from './patterns';

/** The country code that is shown before phone fields and numbers. */
export const PhonePrefix = envConfig.MOBILE_NUMBER_PREFIX;

// Mobile numbers come in three forms: ten digits, eleven digits with a leading 0, or digits after a country code.

export const formatMobileNumber = (number: string = '', mask: string = MASKED_MOBILE_NUMBER_FORMAT) =>
  formatStringWithPattern(mask, number);

export const removeFormatForMobileNumber = (number: string) =>
  formatStringWithPattern(UNMASKED_MOBILE_NUMBER_FORMAT, number);

export const validatePhoneNumbers = (number: string) => removeFormatForMobileNumber(number).length === 10;

export const prefixMobileNumberWith0 = (number: string) => `0${number}`;

/** "9171234567" -> "0917 123 4567"; nothing for any other length. */
export const formatMobileNumber3Parts = (number?: string | null) =>
  number?.length === 10 ? `0${number.slice(0, 3)} ${number.slice(3, 6)} ${number.slice(6)}` : undefined;

/** The digits and "+" of a text. */
export const getOnlyNumerals = (text: string) => text.replace(/[^\d+]/g, '');

export const removeSpaces = (text: string) => text.replace(/\s/g, '');

/** True if a complete number has the beginning and the length of this edition's numbers. */
export const isValidMobileNumberPrefix = (number: string) =>
  (isNuro() ? /^(\+91[-\s]?)?0?(91)?[6-9]\d{9}$/ : /^09\d{9}$/).test(number);

/**
 * Despite its name, this function returns the error text for a wrong mobile number. The text shows the form of a valid
 * number, such as "099XXXXXXXX".
 */
export const maskMobileNumberWithZeroPrefix = (number: string) =>
  `${isNuro() ? '06/07/08/09' : '09'}${getOnlyNumerals(number)[0] ?? ''}XXXXXXXX`;

/** The ten digits of a number that begins with 0 or 63. All other numbers keep all their digits. */
export const get10DigitContact = (number: string) => {
  const numerals = number.replace(/\D/g, '');
  if (numerals.length === 11 && numerals.startsWith('0')) return numerals.slice(1);
  return numerals.length === 12 && numerals.startsWith('6') ? numerals.slice(2) : numerals;
};

/**
 * "0" and the number without its country code, for numbers in any form, such as 0917…, +63 917… and 917…. Compare numbers
 * in this form.
 */
export const toLocalNumber = (number?: Numeric | null) =>
  `0${getOnlyNumerals(String(number ?? '')).replace(/^(\+\d\d|63(?=\d{9})|0)/, '')}`;

export const prepend0ToContact = (number: unknown) => (typeof number === 'string' ? `0${getOnlyNumerals(number)}` : '');
/** @public */
export const prepend91ToContact = (number: unknown) =>
  typeof number === 'string' ? `+91${getOnlyNumerals(number)}` : '';

/**
 * The text of a contact field after a change, such as "(917) 123 4567". A separator is added only while the text grows.
 * Otherwise, the owner couldn't delete it.
 * @public
 */
export const validateNumber = (text: string, previousText: string) => {
  if (!/\d$/.test(text)) return text.slice(0, -1);
  const number = text.replace(/[.,-]/g, '');
  const grows = number.length > previousText.length;
  if (grows && number.length === 3) return `(${number}) `;
  return grows && number.length === 9 ? `${number} ` : number;
};
