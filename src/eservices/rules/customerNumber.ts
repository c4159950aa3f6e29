import type { Payee } from '@/contract/records/payment';
import {
  formatMobileNumber3Parts,
  get10DigitContact,
  isValidMobileNumberPrefix,
  prefixMobileNumberWith0,
  removeFormatForMobileNumber,
} from '@/core/values/mobileNumbers';
import { toBoolean } from '@/core/values/typeTests';

/** Whether the provider knows its customers by their mobile numbers, else by accounts of its own. */
export const isByMobileNumber = ({ is_mobile_number }: Payee = {}) => toBoolean(is_mobile_number ?? true);

/** Whether an entry without its leading 0 is one: a landline has ten digits, too. */
export const isMobileNumber = (entry: string) =>
  isValidMobileNumberPrefix(prefixMobileNumberWith0(removeFormatForMobileNumber(entry)));

/** Forms and services give a mobile number with and without its leading 0. */
export const shownMobile = (number = '') => formatMobileNumber3Parts(get10DigitContact(number)) ?? number;

/** A customer's number or account as owners read it. */
export const shownNumber = (provider: Payee | undefined, number = '') =>
  number && isByMobileNumber(provider) ? shownMobile(number) : number;
