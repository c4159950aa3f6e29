import { Contact, ContactField } from 'expo-contacts';
import type { PhoneContact } from './phoneContact';

const { GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, PHONES } = ContactField;
const fields = [GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, PHONES] as const;

/**
 * All contacts of the phone. The owner must have allowed the app to read them. Of "Ana Liza Cruz", Android takes "Liza"
 * for a middle name. Here it belongs to the given name.
 */
export const readContacts = async (): Promise<readonly PhoneContact[]> =>
  (await Contact.getAllDetails(fields)).map(({ givenName, middleName, ...others }) => ({
    ...others,
    givenName: [givenName, middleName].filter(Boolean).join(' '),
  }));
