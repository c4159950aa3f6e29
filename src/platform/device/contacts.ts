import { Contact, ContactField } from 'expo-contacts';
import type { PhoneContact } from './phoneContact';

const { PREFIX, GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, SUFFIX, PHONES } = ContactField;
const fields = [PREFIX, GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, SUFFIX, PHONES] as const;

const join = (...words: (string | null | undefined)[]) => words.filter(Boolean).join(' ');

/**
 * All contacts of the phone. The owner must have allowed the app to read them. Android splits a name into up to five
 * parts: of "Ana Liza Cruz Jr.", it takes "Liza" for a middle name. The app has only two parts, and loses no word.
 */
export const readContacts = async (): Promise<readonly PhoneContact[]> =>
  (await Contact.getAllDetails(fields)).map(({ prefix, givenName, middleName, familyName, suffix, phones }) => ({
    givenName: join(prefix, givenName, middleName),
    familyName: join(familyName, suffix),
    phones,
  }));
