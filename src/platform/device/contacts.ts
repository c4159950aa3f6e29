import { Contact, ContactField } from 'expo-contacts';
import type { PhoneContact } from './phoneContact';

const fields = [ContactField.GIVEN_NAME, ContactField.FAMILY_NAME, ContactField.PHONES] as const;

/** All contacts of the phone. The owner must have allowed the app to read them. */
export const readContacts = (): Promise<readonly PhoneContact[]> => Contact.getAllDetails(fields);
