import { runtimeSettings } from '@/platform/host/runtimeSettings';
import type { PhoneContact } from './phoneContact';

/** A browser has no contacts. A development server can provide some. */
export const readContacts = async (): Promise<readonly PhoneContact[]> =>
  (runtimeSettings().PHONE_BOOK as readonly PhoneContact[] | undefined) ?? [];
