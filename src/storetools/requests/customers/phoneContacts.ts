import { readContacts } from '@/platform/device/contacts';
import { toCustomerEntries } from '@/storetools/rules/customers/phoneContacts';

/** The phone's contacts, as those who could become customers. */
export const getFormattedContacts = async () => toCustomerEntries(await readContacts());
