import { orderBy } from '@/core/values/orderBy';
import type { PhoneContact } from '@/platform/device/phoneContact';

/** A contact's numbers, each only once. They have the same form as customers' numbers: "0" and the last ten digits. */
export const getFormattedPhoneNumbers = (phones: NonNullable<PhoneContact['phones']>) => [
  ...new Set(phones.map(({ number }) => `0${(number ?? '').replace(/\W/g, '').slice(-10)}`)),
];

/** Makes one entry for each phone number of each contact. The entries are sorted by first name. */
export const toCustomerEntries = (contacts: readonly PhoneContact[]) => {
  const entries = contacts.flatMap(({ givenName, familyName, phones }) =>
    getFormattedPhoneNumbers(phones ?? [])
      .filter((number) => number.length >= 10)
      .map((phone_number) => ({
        first_name: givenName ?? '',
        last_name: familyName === givenName ? '' : (familyName ?? ''),
        phone_number,
      })),
  );
  return orderBy(entries, ['first_name']);
};
