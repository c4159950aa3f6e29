import type { Payee } from '@/contract/records/payment';
import {
  formatMobileNumber3Parts,
  get10DigitContact,
  isValidMobileNumberPrefix,
  prefixMobileNumberWith0,
  removeFormatForMobileNumber,
} from '@/core/values/mobileNumbers';
import { toBoolean } from '@/core/values/typeTests';

/** True if the provider knows its customers by mobile number, and false if it gives them account numbers. */
export const isByMobileNumber = ({ is_mobile_number }: Payee = {}) => toBoolean(is_mobile_number ?? true);

/** True for a mobile number without its leading 0. A landline number has ten digits too, so the first digits decide. */
export const isMobileNumber = (entry: string) =>
  isValidMobileNumberPrefix(prefixMobileNumberWith0(removeFormatForMobileNumber(entry)));

/** Formats a mobile number, with or without its leading 0. An account with ten digits stays as it is. */
export const shownMobile = (number = '') => {
  const digits = get10DigitContact(number);
  return (isMobileNumber(digits) && formatMobileNumber3Parts(digits)) || number;
};

/** Formats a customer's number or account for the owner. */
export const shownNumber = (provider: Payee | undefined, number = '') =>
  number && isByMobileNumber(provider) ? shownMobile(number) : number;
