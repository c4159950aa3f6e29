import type { SignUpRecord } from '@/auth/routes';
import { isNuro } from '@/core/settings/editions';
import { getOnlyNumerals } from '@/core/values/mobileNumbers';

/** The values of the registration form, by the keys of its fields. */
export interface RegisterValues {
  FullName?: string;
  FirstName?: string;
  LastName?: string;
  Suffix?: string;
  MobileNumber?: string;
  storeName?: string;
}

/** The number of a new store, from the digits that the owner typed after the country's prefix. */
export const toContactNumber = (typed = '') => {
  const numerals = getOnlyNumerals(typed);
  return isNuro() || numerals.startsWith('0') ? numerals : `0${numerals}`;
};

/** The record of a new store after the first step of the sign-up. */
export const toSignUpRecord = (values: RegisterValues, contact_no: string): SignUpRecord => {
  const fullName = values.FullName?.trim() ?? '';
  const [firstWord = '', ...others] = fullName.split(' ');
  const first_name = values.FirstName?.trim() || firstWord;
  const last_name = values.LastName?.trim() || others.join(' ').trim();
  const suffix = values.Suffix?.trim();
  return {
    contact_no,
    first_name,
    last_name,
    full_name: fullName || `${first_name} ${last_name}`,
    ...(suffix && { suffix }),
    customer_name: [first_name, last_name, suffix].filter(Boolean).join(' '),
    store_name: values.storeName?.trim() ?? '',
  };
};
