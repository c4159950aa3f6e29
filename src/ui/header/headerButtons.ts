import { uiTexts } from '@/ui/texts';

/** The words under the buttons of a header. */
export const headerButtons = { updates: uiTexts.UPDATES, chat: uiTexts.CHAT, account: uiTexts.ACCOUNT } as const;
