import type { Page } from '@playwright/test';

/** Signs out as the host app does. */
export const signOut = (page: Page) =>
  page.evaluate(() => {
    dispatchEvent(new CustomEvent('storeline:host', { detail: { code: 1 } }));
  });
