import type { SignUpRecord } from '@/auth/routes';
import { isNuro } from '@/core/settings/editions';
import { getOnlyNumerals } from '@/core/values/mobileNumbers';

/** The registration form as it is filled in, by the keys of its fields. */
export interface RegisterValues {
  FullName?: string;
  FirstName?: string;
  LastName?: string;
  Suffix?: string;
  MobileNumber?: string;
  storeName?: string;
}

/** The number under which a new store is kept, from the digits behind the country's part. */
export const toContactNumber = (typed = '') => {
  const numerals = getOnlyNumerals(typed);
  return isNuro() || numerals.startsWith('0') ? numerals : `0${numerals}`;
};

/** What the first step of the sign-up tells of a store. */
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
