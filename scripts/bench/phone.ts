import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { Sandbox } from '../../e2e/support/sandbox';
import { startSignedIn } from '../../e2e/support/startSignedIn';
import { type Start, type Tap, tapSecondTab, watchFor } from './inPage';

export const slowdown = 4;
/** A weak mobile connection: 400 kbit/s, and a third of a second for each answer. */
const slowLine = { offline: false, latency: 330, downloadThroughput: 50_000, uploadThroughput: 25_000 };

export const tabs = '[aria-selected]';

/** What a phone holds on which an owner has used the app before. */
export interface Memory {
  storageState: BrowserContextOptions['storageState'];
  session: Record<string, string>;
}

export const rememberPhone = async (browser: Browser, baseURL: string, username?: string): Promise<Memory> => {
  const context = await browser.newContext({ baseURL });
  const page = await context.newPage();
  await startSignedIn(page, new Sandbox(page.request), username);
  await page.waitForSelector(tabs);
  await page.waitForLoadState('networkidle');
  const session = await page.evaluate(() => ({ ...sessionStorage }));
  const storageState = await context.storageState();
  await context.close();
  return { storageState, session };
};

/** What the page tells under a name, or a failure when it doesn't. */
export const told = async <T>(page: Page, name: 'start' | 'tap' | 'opened' | 'plus') => {
  const read = (key: string) => (window as unknown as Record<string, T | undefined>)[key];
  return (await page.waitForFunction(read, name, { polling: 100 })).jsonValue() as Promise<T>;
};

interface App {
  url: string;
  /** Shows that the first screen can be used. */
  firstElement: string;
  memory?: Memory;
}

export interface Visit extends Start, Tap {
  /** The third opening: by then a browser keeps the scripts in the form that it runs. */
  again: number;
  /** One more opening, over a slow line. */
  slowly: number;
}

/** A slow phone, with what it remembers. */
export const openPhone = async (browser: Browser, baseURL: string, memory?: Memory) => {
  const phone = { baseURL, viewport: { width: 390, height: 844 }, isMobile: true };
  const context = await browser.newContext({ ...phone, storageState: memory?.storageState });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  // The compiler that runs this file marks functions by a helper which the page lacks.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript((session) => {
    if (!sessionStorage.length) Object.assign(sessionStorage, session);
  }, memory?.session ?? {});
  return { context, page, devtools };
};

/** Opens an app as if its scripts had never been loaded, taps its second tab if it has any, and opens it again. */
export const visit = async (browser: Browser, { url, firstElement, memory }: App): Promise<Visit> => {
  const { context, page, devtools } = await openPhone(browser, url, memory);
  await page.addInitScript(watchFor, firstElement);

  const open = async () => {
    // Nothing is left of the opening before: leaving a page takes time, too.
    await page.goto('about:blank');
    await page.goto(url);
    const start = await told<Start>(page, 'start');
    await page.waitForLoadState('networkidle');
    return start;
  };
  const start = await open();
  let tap: Tap = { answer: 0, screen: 0 };
  if (firstElement === tabs) {
    await page.evaluate(tapSecondTab);
    tap = await told<Tap>(page, 'tap');
  }
  await open();
  const { firstScreen: again } = await open();
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', slowLine);
  const { firstScreen: slowly } = await open();
  await context.close();
  return { ...start, ...tap, again, slowly };
};
