import { readContacts } from '@/platform/device/contacts';
import { toCustomerEntries } from '@/storetools/rules/customers/phoneContacts';

/** The phone's contacts, in the form of possible customers. */
export const getFormattedContacts = async () => toCustomerEntries(await readContacts());
