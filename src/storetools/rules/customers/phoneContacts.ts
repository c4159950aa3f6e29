import { orderBy } from '@/core/values/orderBy';
import type { PhoneContact } from '@/platform/device/phoneContact';

/** The numbers of a contact as customers have them, each once: "0" and the last ten digits. */
export const getFormattedPhoneNumbers = (phones: NonNullable<PhoneContact['phones']>) => [
  ...new Set(phones.map(({ number }) => `0${(number ?? '').replace(/\W/g, '').slice(-10)}`)),
];

/** An entry for each number that could be a customer's, by first names. */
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
