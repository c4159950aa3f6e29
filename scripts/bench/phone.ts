import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { Sandbox } from '../../e2e/support/sandbox';
import { startSignedIn } from '../../e2e/support/startSignedIn';
import { type Tap, tap } from './inPage';
import { newPage, tabs } from './opening';
import type { Pace } from './pace';
import { record } from './recording';

/** The data that the app stored on the phone during an earlier visit. */
export interface Memory {
  storageState: BrowserContextOptions['storageState'];
  session: Record<string, string>;
}

export const rememberPhone = async (browser: Browser, baseURL: string): Promise<Memory> => {
  const context = await browser.newContext({ baseURL });
  const page = await context.newPage();
  await startSignedIn(page, new Sandbox(page.request));
  await page.waitForSelector(tabs);
  await page.waitForLoadState('networkidle');
  const session = await page.evaluate(() => ({ ...sessionStorage }));
  const storageState = await context.storageState();
  await context.close();
  return { storageState, session };
};

/** The settings of a measurement. `memory` is missing if the app has never run on the phone. */
export interface Setting {
  browser: Browser;
  pace: Pace;
  url: string;
  memory?: Memory;
}

/** A browser that works as slowly as a cheap phone. */
export class Phone {
  private constructor(readonly page: Page) {}

  static async open({ browser, pace, url, memory }: Setting) {
    const look = { baseURL: url, viewport: { width: 390, height: 844 }, isMobile: true };
    const page = await newPage(browser, { ...look, storageState: memory?.storageState });
    await pace.slowDown(page);
    const session = await page.addInitScript((stored) => {
      Object.assign(sessionStorage, stored);
    }, memory?.session ?? {});
    // The tab keeps what this script has stored. If the script ran at each start, it would slow them all.
    page.once('requestfinished', () => session.dispose());
    return new Phone(page);
  }

  close = () => this.page.context().close();

  /** Taps a button. For each of `changes`, returns how many milliseconds the page worked until it was visible. */
  async tap<Change extends string>(button: string, changes: Readonly<Record<Change, string>>) {
    const marks = Object.keys(changes) as Change[];
    await this.page.evaluate(() => performance.clearMarks());
    const recording = await record(this.page, () => this.page.evaluate<void, Tap>(tap, { button, changes }));
    const times = marks.map((mark) => [mark, recording.workBetween('tap', mark)[0]!] as const);
    // Wait a second, as an owner does before the next tap. Meanwhile, the app loads the screens that could come next.
    await this.page.waitForTimeout(1000);
    return Object.fromEntries(times) as Record<Change, number>;
  }
}
