import type { Page } from '@playwright/test';

/** Signs the owner out by a message of the host app. */
export const signOut = (page: Page) =>
  page.evaluate(() => {
    dispatchEvent(new CustomEvent('storeline:host', { detail: { code: 1 } }));
  });
