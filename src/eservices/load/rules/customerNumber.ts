import type { Payee } from '@/contract/records/payment';
import { formatMobileNumber, get10DigitContact, removeFormatForMobileNumber } from '@/core/values/mobileNumbers';
import { isByMobileNumber, isMobileNumber } from '@/eservices/rules/customerNumber';

/**
 * The customer's number, as the service expects it. An account number, or a number in the provider's own format, stays
 * as the owner typed it.
 */
export const numberOf = (provider: Payee | undefined, entry: string) =>
  isByMobileNumber(provider) && !provider?.number_pattern ? removeFormatForMobileNumber(entry) : entry.trim();

export const isNumberComplete = (provider: Payee | undefined, entry: string) => {
  const number = numberOf(provider, entry);
  if (isByMobileNumber(provider)) return number.length === (provider?.number_pattern?.length ?? 10);
  // If the provider has no sample number, an account number can have any length.
  return number.length > 0 && number.length <= (provider?.sample_format?.length || Number.POSITIVE_INFINITY);
};

/** True if a complete number can belong to a customer of this provider. */
export const isPossibleNumber = (provider: Payee | undefined, entry: string) =>
  !isByMobileNumber(provider) || Boolean(provider?.number_pattern) || isMobileNumber(entry);

/** Returns the last ten digits of a saved number. Saved numbers have several formats, but these digits are the same. */
export const customerNumber = (phone_number?: string | null) => get10DigitContact(phone_number ?? '').slice(-10);

/** A saved number as the owner would type it. If its ten digits fit the provider's own format, it gets the separators. */
export const savedEntry = ({ number_pattern }: Payee, phone_number?: string | null) => {
  const number = customerNumber(phone_number);
  return number_pattern?.match(/9/g)?.length === 10 ? formatMobileNumber(number, number_pattern) : number;
};
