import { requestOnePermission } from '@/services/permissions';

/** Whether the phone's contacts may be read. Asks its owner where they haven't decided. */
export const mayReadContacts = async () =>
  (await requestOnePermission({ android: 'READ_CONTACTS', ios: 'CONTACTS' })) === 'granted';
