import { appStrings } from '@/core/appStrings';

/** The words under the buttons of a header. */
export const headerButtons = {
  updates: appStrings.UPDATES,
  chat: appStrings.CHAT,
  account: appStrings.ACCOUNT,
} as const;
