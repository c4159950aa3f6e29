import { MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT } from '@/contract/mobileNumbers';
import type { Payee } from '@/contract/records/payment';
import { formatMobileNumber, prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { toBoolean } from '@/core/values/typeTests';

/** Whether the provider knows its customers by their mobile numbers, else by accounts of its own. */
export const isByMobileNumber = ({ is_mobile_number }: Payee = {}) => toBoolean(is_mobile_number ?? true);

export const shownMobile = (number: string) =>
  formatMobileNumber(prefixMobileNumberWith0(number), MASKED_MOBILE_NUMBER_11_DIGIT_FORMAT);

/** A customer's number or account as owners read it. */
export const shownNumber = (provider: Payee | undefined, number = '') =>
  number && isByMobileNumber(provider) ? shownMobile(number) : number;
