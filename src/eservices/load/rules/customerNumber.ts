import type { Payee } from '@/contract/records/payment';
import { get10DigitContact, removeFormatForMobileNumber } from '@/core/values/mobileNumbers';
import { isByMobileNumber, isMobileNumber } from '@/eservices/rules/customerNumber';

/** An account may hold letters, and a provider may want a form of its own: these go out as they were typed. */
export const numberOf = (provider: Payee | undefined, entry: string) =>
  isByMobileNumber(provider) && !provider?.number_pattern ? removeFormatForMobileNumber(entry) : entry.trim();

export const isNumberComplete = (provider: Payee | undefined, entry: string) => {
  const number = numberOf(provider, entry);
  if (isByMobileNumber(provider)) return number.length === (provider?.number_pattern?.length ?? 10);
  // Without a sample, the service alone knows how its accounts look.
  return number.length > 0 && number.length <= (provider?.sample_format?.length || Number.POSITIVE_INFINITY);
};

/** Whether a complete number can be one of the provider's. */
export const canBeNumber = (provider: Payee | undefined, entry: string) =>
  !isByMobileNumber(provider) || Boolean(provider?.number_pattern) || isMobileNumber(entry);

/** The ten digits of a saved customer, however the book has the number. */
export const customerNumber = (phone_number?: string | null) => get10DigitContact(phone_number ?? '').slice(-10);
