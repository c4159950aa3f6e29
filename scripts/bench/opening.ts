import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { watchFor } from './inPage';

export const tabs = '[aria-selected]';

/** A page that can run the functions of these files. */
export const newPage = async (browser: Browser, options?: BrowserContextOptions) => {
  const page = await browser.newPage(options);
  // The compiler adds calls of a helper to these functions, and the page doesn't have this helper.
  await page.addInitScript('globalThis.__name = (value) => value');
  return page;
};

/** Milliseconds that the browser needs to leave the last page. */
const rest = 300;

/** Returns a function that opens the app again and waits until its first element can be seen. */
export const openingOf = async (page: Page, url: string, firstElement: string) => {
  await page.addInitScript(watchFor, firstElement);
  return async () => {
    await page.goto('about:blank');
    await page.waitForTimeout(rest);
    const isThere = page.waitForEvent('console', (message) => message.text() === 'firstScreen');
    await page.goto(url);
    await isThere;
  };
};
