import { requestOnePermission } from '@/services/permissions';

/** True if the app may read the phone's contacts. If the owner hasn't decided yet, the phone asks. */
export const mayReadContacts = async () =>
  (await requestOnePermission({ android: 'READ_CONTACTS', ios: 'CONTACTS' })) === 'granted';
