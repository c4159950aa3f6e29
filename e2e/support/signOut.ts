import type { Page } from '@playwright/test';

/** Sends the message by which the host app signs the owner out. */
export const signOut = (page: Page) =>
  page.evaluate(() => {
    dispatchEvent(new CustomEvent('storeline:host', { detail: { code: 1 } }));
  });
