import type { PhoneContact } from './phoneContact';
import { runtimeSettings } from './runtimeSettings';

/** A browser has no contacts: there are those that a development server lends it. */
export const readContacts = async (): Promise<readonly PhoneContact[]> =>
  (runtimeSettings().PHONE_BOOK as readonly PhoneContact[] | undefined) ?? [];
