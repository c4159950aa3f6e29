import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { watchFor } from './inPage';

export const tabs = '[aria-selected]';

/** A page that can run the functions of these files. */
export const newPage = async (browser: Browser, options?: BrowserContextOptions) => {
  const page = await browser.newPage(options);
  // The compiler that runs them marks functions by a helper which the page lacks.
  await page.addInitScript('globalThis.__name = (value) => value');
  return page;
};

/** Nothing is left of the opening before: leaving a page takes a while, too. */
const rest = 300;

/** Gives what opens an app anew in a page, until its first element can be seen. */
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
