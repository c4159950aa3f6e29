import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { watchFor } from './inPage';

export const tabs = '[aria-selected]';

/** Opens a page that can run the functions of `inPage.ts`. */
export const newPage = async (browser: Browser, options?: BrowserContextOptions) => {
  const page = await browser.newPage(options);
  // The compiler adds calls of a function `__name` to the code of `inPage.ts`. The page has no such function, so this
  // line adds one.
  await page.addInitScript('globalThis.__name = (value) => value');
  return page;
};

/** The browser needs this many milliseconds to close the previous page. */
const rest = 300;

/** Returns a function that starts the app again, and waits until its first element can be seen. */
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
