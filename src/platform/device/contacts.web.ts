import { runtimeSettings } from '@/platform/host/runtimeSettings';
import type { PhoneContact } from './phoneContact';

/** A browser has no contacts: there are those that a development server lends it. */
export const readContacts = async (): Promise<readonly PhoneContact[]> =>
  (runtimeSettings().PHONE_BOOK as readonly PhoneContact[] | undefined) ?? [];
